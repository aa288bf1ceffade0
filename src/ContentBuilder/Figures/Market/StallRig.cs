using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;
using ContentBuilder.Icons;
using ContentBuilder.Kit;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Figures.Market;

/// <summary>The flea market's stalls as figures, and the sign that tells whether a stall is open.</summary>
internal static class StallRig
{
    private const float BoardY = -86;

    public static IEnumerable<Figure> Figures => [.. Stall.All.Select(static stall => Named(stall.Name, () => Build(stall))), Named("stall_sign", BuildSign)];

    private static Figure Named(string name, Func<Puppet> build) =>
        new($"FleaMarket/Spine/Stall/{name}/{name}_SkeletonData", name, build);

    private static Puppet Build(Stall stall)
    {
        var puppet = new Puppet { Box = new SKRect(-140, -296, 140, 0) };
        puppet.Joint("root", null, 0, 0);
        puppet.Joint("roof", "root", 0, Stall.RoofY + 20);
        puppet.Add("frame", "root", stall.PaintFrame);
        puppet.Add("counter", "root", stall.PaintCounter);
        foreach (int ware in Enumerable.Range(0, stall.Goods.Length))
        {
            string name = $"ware{ware + 1}";
            puppet.Joint(name, "root", Stall.PlaceOf(ware), Stall.CounterY);
            puppet.Add(name, name, c => stall.PaintWare(c, ware));
        }

        puppet.Add("roof", "roof", stall.PaintRoof);
        puppet.Moves["stall_idle"] = "stall_idle";
        return puppet;
    }

    private static Puppet BuildSign()
    {
        var puppet = new Puppet { Box = new SKRect(-44, -120, 44, 0) };
        puppet.Joint("root", null, 0, 0);
        puppet.Joint("board", "root", 0, BoardY + 20);
        puppet.Add("post", "root", c =>
        {
            c.Ground(0, 0, 60, .4f);
            c.Toy(Shape.Limb(0, BoardY, 5, 0, -4, 6), Palette.Wood, 3);
        });
        puppet.Add("board", "board", c => PaintBoard(c, Palette.Green, "gold"), "open");
        puppet.Add("board", "board", c => PaintBoard(c, Palette.Navy, "sleep"), "closed");
        foreach (string side in new[] { "open", "closed" })
            foreach (string move in new[] { "idle", "idle_sub", "spin" })
                puppet.Moves[$"sign_{side}_{move}"] = $"sign_{side}_{move}";
        return puppet;
    }

    private static void PaintBoard(SKCanvas c, Tone tone, string icon)
    {
        Panels.Card(c, new SKRect(-42, BoardY - 32, 42, BoardY + 28), Palette.Wood, 14);
        Panels.Card(c, new SKRect(-34, BoardY - 25, 34, BoardY + 18), tone, 10, 2.2f);
        c.At(0, BoardY - 3, .4f, () => IconBook.Paint(c, icon));
    }
}
