#!/bin/bash
# Creates the videos from the pictures of a running sandbox: ./make.sh [http://localhost:4100]
# Needs curl, bc and ffmpeg. The first frame of each video is saved as its cover image.
set -euo pipefail
cd "$(dirname "$0")"
pictures=${1:-http://localhost:4100}/pictures
parts=$(mktemp -d)
trap 'rm -r "$parts"' EXIT

seconds=3
fade=0.5
frames=$((seconds * 25))

# film NAME SIZE PERSON HOME KIND/PICTURE...
# Shows pictures of a home one after the other. PERSON is the seed of the influencer in front of them, or "-" for nobody.
film() {
  local name=$1 width=${2%x*} height=${2#*x} person=$3 home=$4
  shift 4
  # Each picture is a third wider than the video, which pans across it.
  local inputs=() moves='' joined='[room0]' index=0
  for room in "$@"; do
    curl -sSf "$pictures/${room%/*}/$home/${room#*/}.jpg?w=$((width * 2))&h=$((height * 3 / 2))" -o "$parts/$index.jpg"
    inputs+=(-i "$parts/$index.jpg")
    # Every second picture is panned in the opposite direction.
    local way="n/$frames"
    ((index % 2)) && way="(1-n/$frames)"
    moves+="[$index]zoompan=z='1+0.1*on/$frames':x='(iw-iw/zoom)/2':y='(ih-ih/zoom)*0.6':d=$frames:s=$((width * 4))x$((height * 3)):fps=25,"
    moves+="crop=$((width * 3)):$((height * 3)):x='(iw-ow)*(0.3+0.5*$way)':y=0,scale=$width:$height,setsar=1,format=yuv420p[room$index];"
    index=$((index + 1))
  done
  for ((next = 1; next < index; next++)); do
    moves+="${joined}[room$next]xfade=duration=$fade:offset=$(echo "$next*($seconds-$fade)" | bc)[joined$next];"
    joined="[joined$next]"
  done
  if [ "$person" != - ]; then
    curl -sSf "$pictures/influencer/$person.svg?w=$((width * 3 / 2))&h=$((height * 3 / 2))" -o "$parts/person.svg"
    inputs+=(-loop 1 -framerate 25 -i "$parts/person.svg")
    # Tilts the person slightly to and fro, as in a video that somebody films while walking.
    moves+="[$index]scale=$((width * 3)):-1,format=yuva444p,rotate='0.012*sin(PI*t)':c=none,scale=$width:$height[person];"
    moves+="${joined}[person]overlay=shortest=1:format=yuv444[shown];"
    joined='[shown]'
  fi
  ffmpeg -v error -y "${inputs[@]}" -filter_complex "${moves%;}" -map "$joined" -an \
    -c:v libx264 -preset veryslow -tune animation -crf 27 -pix_fmt yuv420p -movflags +faststart "$name.mp4"
  ffmpeg -v error -y -i "$name.mp4" -frames:v 1 -q:v 4 "$name.jpg"
}

upright=480x1040
film dimas.pulang $upright dimas.pulang/2 tower-KEN12A living/1 bedroom/2 kitchen/3
film rani.dan.rumah $upright rani.dan.rumah/4 villa-ANY07 living/2 bedroom/3 pool/6
film sinta.singgah $upright sinta.singgah/4 tower-KEN20F living/1 kitchen/3 bedroom/2
film bagus.jalan $upright bagus.jalan/3 villa-BAL11 pool/6 living/2 bedroom/3
film guest $upright - tower-KEN12A bedroom/2 living/1

wide=960x540
film apartment $wide - tower-KEN12A living/1 kitchen/3 bedroom/2 pool/5
film house $wide - house-JUA02 facade/1 living/2 kitchen/4 bedroom/3
film villa $wide - villa-BAL01 pool/6 living/2 bedroom/3 facade/1
film building $wide - tower-menara-kenanga facade/1 pool/2
