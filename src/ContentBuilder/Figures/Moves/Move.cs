using System.Globalization;
using System.Text;
using ContentBuilder.Figures.Puppets;

namespace ContentBuilder.Figures.Moves;

/// <summary>One movement of the book, for every figure that has its joints.</summary>
internal sealed record Move(string Name, float Seconds, bool Loops, IReadOnlyList<string> Lines)
{
    /// <summary>Writes it as an animation of a figure, at the figure's own pace.</summary>
    public void Write(StringBuilder text, string animation, Puppet puppet)
    {
        text.Append(CultureInfo.InvariantCulture, $"animation {animation} {Seconds / puppet.Pace:0.###}\n");
        foreach (string line in Lines)
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (Translate(words, puppet)) text.AppendJoin(' ', words).Append('\n');
        }
    }

    /// <summary>Changes times, sizes and aims in place. False: the figure has no such joint or slot.</summary>
    private static bool Translate(string[] words, Puppet puppet)
    {
        switch (words[0])
        {
            case "event" or "order":
                words[1] = Pace(words[1], puppet);
                if (words[0] == "order") words.AsSpan().Replace("front", puppet.Parts[^1].Slot);
                return words[0] == "event" || words.Skip(2).All(slot => HasSlot(puppet, slot));
            case "color":
                for (int i = 2; i < words.Length; i++)
                    if (float.TryParse(words[i], CultureInfo.InvariantCulture, out _)) words[i] = Pace(words[i], puppet);
                return HasSlot(puppet, words[1]);
            case "show":
                if (!HasSlot(puppet, words[1])) return false;
                for (int i = 2; i < words.Length; i += 2) words[i] = Pace(words[i], puppet);
                return Enumerable.Range(0, (words.Length - 2) / 2).All(i => words[(2 * i) + 3] == "-" || puppet.Parts.Any(part => part.Slot == words[1] && part.Look == words[(2 * i) + 3]));
            default:
                if (puppet.Find(words[1]) is not { Sway: null } joint) return false;
                Translate(words, joint, puppet);
                return true;
        }
    }

    private static void Translate(string[] words, Joint joint, Puppet puppet)
    {
        int width = words[0] is "rotate" or "aim" ? 1 : 2, place = 0;
        for (int i = 2; i < words.Length; i++)
        {
            // "~" stands for the figure's own stance. Any other word between the numbers is a curve.
            if (words[i] == "~")
            {
                words[i] = "0";
                place = 0;
                continue;
            }

            if (!float.TryParse(words[i], CultureInfo.InvariantCulture, out float number)) continue;
            if (place == 0) words[i] = Pace(words[i], puppet);
            else
                words[i] = Text(words[0] switch
                {
                    "aim" => number - joint.Turn,
                    "scale" => 1 + ((number - 1) * puppet.Vigour),
                    "move" => number * puppet.Vigour * puppet.Grow,
                    _ => number * puppet.Vigour,
                });
            place = (place + 1) % (width + 1);
        }

        if (words[0] == "aim") words[0] = "rotate";
    }

    private static bool HasSlot(Puppet puppet, string slot) => puppet.Parts.Any(part => part.Slot == slot);

    private static string Pace(string time, Puppet puppet) => Text(float.Parse(time, CultureInfo.InvariantCulture) / puppet.Pace);

    private static string Text(float number) => number.ToString("0.###", CultureInfo.InvariantCulture);
}
