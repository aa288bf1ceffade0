using ContentBuilder.Figures.Puppets;

namespace ContentBuilder.Figures.Moves;

/// <summary>The animations of a face, which stories and tutorials play over whatever the body does.</summary>
internal static class Expressions
{
    private static readonly string[] Names = ["talk", "happy", "shock", "cross", "ouch", "sleepy", "wink"];

    public static void AddTo(Puppet puppet)
    {
        foreach (string name in Names) puppet.Moves[name] = "face_" + name;
    }

    public static bool Has(string animation) => Names.Contains(animation);
}
