using System.Text.RegularExpressions;

namespace Showings.Gallery;

/// <summary>Makes the names of things in the package fit to be read.</summary>
internal static partial class Captions
{
    /// <summary>"chest_gold" becomes "Chest gold".</summary>
    public static string Of(string name) => name.Length == 0 ? "" : char.ToUpperInvariant(name[0]) + name[1..].Replace('_', ' ');

    /// <summary>"Sounds/BGM/Island/BGM_SkyIsland_Boss" becomes "Sky Island Boss".</summary>
    public static string OfSound(string path) => Of(WordJoint().Replace(SoundFamily().Replace(Path.GetFileName(path), ""), " "));

    [GeneratedRegex("^((BGM|SFX|UI|Efx|Ingame)_)+")]
    private static partial Regex SoundFamily();

    [GeneratedRegex("(?<=[a-z])(?=[A-Z])")]
    private static partial Regex WordJoint();
}
