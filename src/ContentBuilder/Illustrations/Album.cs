using ContentBuilder.Figures.Moves;
using ContentBuilder.Figures.Puppets;

namespace ContentBuilder.Illustrations;

/// <summary>All illustrations that are painted.</summary>
internal static class Album
{
    public static readonly Illustration[] All =
    [
        Cast.Pip.Picture, Cast.Fern.Picture, Cast.Drip.Picture, Cast.Juno.Picture, Cast.Barley.Picture, Cast.Luna.Picture, Cast.Sela.Picture, Cast.Rosa.Picture, Cast.Hazel.Picture, Cast.Mina.Picture, Cast.Otto.Picture, Cast.Toby.Picture, Cast.Finn.Picture, Cast.Viola.Picture, Cast.Moss.Picture, Cast.Gus.Picture, Cast.Pepper.Picture, Cast.Bolt.Picture, Cast.Clover.Picture, Cast.Leo.Picture, Cast.Marla.Picture, Cast.Bram.Picture, Cast.Nyx.Picture, Cast.Coral.Picture, Cast.Wick.Picture,
        Cast.Pip.Awakened, Cast.Marla.Awakened, Cast.Leo.Awakened, Cast.Wick.Awakened, Cast.Barley.Awakened, Cast.Coral.Awakened, Cast.Clover.Awakened, Cast.Juno.Awakened, Cast.Luna.Awakened, Cast.Nyx.Awakened, Cast.Fern.Awakened,
        Cast.Bram.Awakened, Cast.Otto.Awakened, Cast.Sela.Awakened, Cast.Toby.Awakened, Cast.Rosa.Awakened, Cast.Finn.Awakened, Cast.Hazel.Awakened, Cast.Viola.Awakened, Cast.Bolt.Awakened, Cast.Mina.Awakened,
        Cast.OldHush.Picture, Cast.BoulderKing.Picture, Cast.MadameMoth.Picture, Cast.ClockworkToad.Picture, Cast.CaptainGloomfin.Picture,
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
