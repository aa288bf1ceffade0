using System.Globalization;
using System.Text;
using ContentBuilder.Figures.Puppets;

namespace ContentBuilder.Figures.Moves;

/// <summary>
/// All movements, from the text files in "content/Figures". They are written as the skeleton files are, with three more words:
/// <code>
/// move NAME SECONDS [loop]        begins a movement; indented lines below it say what it does
///   aim BONE KEYS                 turns a joint to an angle, however the figure stands; 0 hangs down, 90 points to where it
///                                 looks, "~" is as it stands
///   beat KIND BONE PERIOD A B     goes from A to B and back, again and again: "beat rotate wing 0.4 -20 25"
///   like NAME                     takes over the lines of an earlier movement
///   order TIME SLOT front ...     "front" is whatever the figure has in front of all else, such as its hat
/// </code>
/// Lines for a joint, a slot or a look that a figure does not have are left out for it.
/// </summary>
internal sealed class MoveBook
{
    private readonly OrderedDictionary<string, Move> _moves = [];

    public MoveBook(IEnumerable<string> files)
    {
        foreach (string file in files) Read(file);
    }

    /// <summary>What only bosses do: they come with a bang, lose their temper, and leave through the back of the picture.</summary>
    public static void AddBoss(Puppet puppet)
    {
        foreach (string animation in new[] { "enter", "rage", "idle_rage", "exit" }) puppet.Moves[animation] = "heavy_" + animation;
    }

    public IEnumerable<Move> All => _moves.Values;

    public Move this[string name] => _moves.TryGetValue(name, out var move) ? move : throw new InvalidOperationException($"there is no movement '{name}' in content/Figures");

    private void Read(string file)
    {
        List<string>? lines = null;
        int number = 0;
        foreach (string line in File.ReadLines(file))
        {
            number++;
            string text = line.Trim();
            if (text.Length == 0 || text[0] == '#') continue;
            string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (line[0] != ' ')
            {
                if (words is not ["move", var name, var seconds, ..] || !float.TryParse(seconds, CultureInfo.InvariantCulture, out float length))
                    throw new ContentException(file, number, "expected: move NAME SECONDS [loop]");
                lines = [];
                _moves[name] = new Move(name, length, words is [.., "loop"], lines);
            }
            else if (lines is null) throw new ContentException(file, number, "a movement must begin before this line");
            else if (words is ["like", var other]) lines.AddRange(this[other].Lines);
            else if (words[0] == "beat") lines.Add(Beat(words, file, number));
            else lines.Add(text);
        }
    }

    private string Beat(string[] words, string file, int number)
    {
        var values = words.Length is 6 or 8 ? words[4..] : throw new ContentException(file, number, "expected: beat KIND BONE PERIOD A B, where A and B are one or two numbers each");
        float period = float.Parse(words[3], CultureInfo.InvariantCulture), seconds = _moves.GetAt(_moves.Count - 1).Value.Seconds;
        int half = values.Length / 2, beats = Math.Max(1, (int)MathF.Round(seconds / period));
        var text = new StringBuilder($"{words[1]} {words[2]} smooth");
        for (int i = 0; i <= 2 * beats; i++)
            text.Append(CultureInfo.InvariantCulture, $"  {seconds * i / (2 * beats):0.###} {string.Join(' ', i % 2 == 0 ? values[..half] : values[half..])}");
        return text.ToString();
    }
}
