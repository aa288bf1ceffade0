using System.Reflection;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Figures.Puppets;

namespace ContentBuilder.Illustrations;

/// <summary>All illustrations that are painted: what the classes in the folder Cast show of themselves.</summary>
internal static class Album
{
    public static readonly Illustration[] All =
    [
        .. typeof(Album).Assembly.GetTypes().Where(static type => type.Namespace == typeof(Cast.Pip).Namespace)
            .SelectMany(static type => type.GetFields(BindingFlags.Public | BindingFlags.Static)).Select(static field => field.GetValue(null)).OfType<Illustration>()
            .OrderByDescending(static picture => picture.Form).ThenBy(static picture => picture.Id, StringComparer.Ordinal),
    ];

    /// <summary>An illustration that breathes, for the game's skeletons.</summary>
    public static Puppet Alive(Illustration hero)
    {
        var puppet = Stage.Set(hero).Puppet;
        puppet.Moves["idle"] = "illustration";
        puppet.Moves["attack"] = "illustration_attack";
        Expressions.AddTo(puppet);

        // Several of them on one screen must not blink together.
        puppet.Pace = .88f + (hero.Id[^1] % 5 * .06f);
        return puppet;
    }
}
