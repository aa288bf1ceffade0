#!/usr/bin/env bash
# Takes the picture at the top of the README: the title, the town and a battle side by side.
set -euo pipefail
cd "$(dirname "$(readlink -f "$0")")/.."
shots=$(mktemp -d)
trap 'rm -r "$shots"' EXIT
./play --picture "$shots/1.png" --open Scenes/IntroScene --after 6 >/dev/null
# Whoever comes home is greeted first.
./play --picture "$shots/2.png" --open town:50 --after 12 --at "4 key Back" --at "6 key Back" --at "8 tap Town" >/dev/null
./play --picture "$shots/3.png" --open battle:4-20 --after 8 >/dev/null
ffmpeg -y -loglevel error -i "$shots/%d.png" -vf 'scale=480:-1:flags=lanczos,tile=3x1:padding=12:color=white' -frames:v 1 -q:v 6 tools/portrait.jpg
