using QvCore.Puzzle.Maps;

namespace ContentBuilder.Steps;

/// <summary>Ships the boards, each only after it was read once: a designer hears of a slip from the build, not from a battle.</summary>
internal sealed class MapStep : IStep
{
    public IEnumerable<Job> Plan(ContentFolder content) =>
        from file in content.Files("Maps", "*.txt")
        let name = content.NameOf(file)
        select new Job("map " + name, output => Ship(file, name, output)) { Files = [file], Code = ["QvCore/Puzzle/Maps"] };

    private static void Ship(string file, string name, Output output)
    {
        string text = File.ReadAllText(file);
        try
        {
            PuzzleMapReader.Read(file, text);
            output.Write(name, text);
        }
        catch (PuzzleMapException fault)
        {
            output.Errors.Add(fault.Message);
        }
    }
}
