namespace ContentBuilder.Places;

/// <summary>
/// All places, from the text files in "content/Places":
/// <code>
/// place NAME [WIDTH HEIGHT]     begins a place; without a size it is a battlefield of 720 x 640, with "vignette" it fades out at its edges
/// part NAME                     begins lines that several places of the file share
/// use NAME                      puts them in here, whether they are planes or things
/// light HOUR X Y [HORIZON] ...  hour, where sun or moon stand, weather
/// plane AIR [BLUR]              what follows stands at a distance: 0 is near, 0.9 nearly sky
/// near                          what follows is the ground of a battle: the place also comes as NAME_far and NAME_near, which run past at their own pace
/// ground NAME                   has the near ground of an earlier place, so that the tables name that one's picture
/// strips COUNT                  the place comes as NAME_01, NAME_02 ... from above
/// </code>
/// All other lines are words of <see cref="Words"/>.
/// </summary>
internal static class PlaceBook
{
    public static List<Place> Read(IEnumerable<string> files)
    {
        var places = new List<Place>();
        foreach (string file in files)
        {
            var parts = new Dictionary<string, List<Phrase>>();
            int number = 0;
            List<Phrase>? part = null;
            foreach (string line in File.ReadLines(file))
            {
                number++;
                string text = line.Trim();
                if (text.Length == 0 || text[0] == '#') continue;
                var phrase = new Phrase(file, number, text);
                switch (phrase.Word)
                {
                    case "place":
                        if (phrase.Flags is not ([_] or [_, "vignette"])) throw phrase.Wrong("expected: place NAME [WIDTH HEIGHT] [vignette]");
                        places.Add(new Place(phrase.Flags[0], phrase.Number(0, 720), phrase.Number(1, 640), file) { IsVignette = phrase.Has("vignette") });
                        part = null;
                        break;
                    case "part":
                        parts[phrase.Name] = part = [];
                        break;
                    case "use":
                        var shared = parts.GetValueOrDefault(phrase.Name) ?? throw phrase.Wrong($"there is no earlier part '{phrase.Name}'");
                        if (part != null) part.AddRange(shared);
                        else foreach (var one in shared) Add(places, one);
                        break;
                    default:
                        if (part != null) part.Add(phrase);
                        else Add(places, phrase);
                        break;
                }
            }
        }
        return places;
    }

    private static void Add(List<Place> places, Phrase phrase)
    {
        var place = places.Count > 0 ? places[^1] : throw phrase.Wrong("a place must begin before this line");
        switch (phrase.Word)
        {
            case "light":
                place.Light = phrase;
                break;
            case "plane":
                place.Planes.Add(new Plane(phrase.Number(0), phrase.Number(1, phrase.Number(0) * 1.6f), false));
                break;
            case "near":
                place.Planes.Add(new Plane(0, 0, true));
                break;
            case "ground":
                place.Ground = places.Find(other => other != place && other.Name == phrase.Name)?.Name ?? throw phrase.Wrong($"there is no earlier place '{phrase.Name}'");
                break;
            case "strips":
                place.Split((int)phrase.Number(0, 3));
                break;
            default:
                if (place.Planes.Count == 0) throw phrase.Wrong($"'{phrase.Word}' needs a plane before it");
                place.Planes[^1].Phrases.Add(phrase);
                break;
        }
    }
}
