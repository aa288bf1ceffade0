/*
 * Checks how a figure's text is read: what it takes over from its rig, what it adds or replaces,
 * and how a faulty line is reported.
 */
using QvEngine.Animation.Skeletons;

namespace QvEngine.Tests.Animation.Skeletons;

public sealed class SkeletonReaderTests : SkeletonTest
{
    [Fact]
    public void A_figure_adds_its_own_parts_to_its_rig()
    {
        var figure = SkeletonData.Load("figure")!;
        Assert.Equal("figure", figure.Page!.Name);
        Assert.Equal(["walk", "wave"], figure.AnimationNames.Order());
        // The same object, not an equal one: figures with one rig share its animations.
        Assert.Same(SkeletonData.Load("rig")!.Find("wave"), figure.Find("wave"));
        // The hat was declared last but "under hand", so it is drawn second. Its index among the
        // slots stays 3, which the Look below uses.
        Assert.Equal(["body", "hat", "hand", "front"], figure.Order.Select(slot => figure.Slots[slot].Name));
        Assert.Equal(new(20, 50), figure.Bones[1].Position);

        var hit = Assert.Single(figure.Find("wave")!.Events);
        Assert.Equal((0.5f, "hit", 3, 0.5f, "left hand"), (hit.Time, hit.Name, hit.Int, hit.Float, hit.Text));

        // The red skin has its own body and borrows all else.
        int body = Array.IndexOf(figure.Looks, new Look(0, "body")), hat = Array.IndexOf(figure.Looks, new Look(3, "hat"));
        // The red body is cut from x = 40 of the page, the default one from 0.
        Assert.Equal(40, figure.Skins["red"][body]!.Texels[0].X);
        Assert.Same(figure.Skins["default"][hat], figure.Skins["red"][hat]);
    }

    [Theory]
    [InlineData("bone a b 0 0", "there is no bone 'b'")]
    [InlineData("bone a - 0", "ends too early")]
    [InlineData("move hip 0 0 0", "must stand below an animation")]
    [InlineData("animation a 1\nrotate arm 0.5 1 0.2 1", "order of their times")]
    [InlineData("animation a 1\nshow arm 0 x", "there is no slot 'arm'")]
    [InlineData("animation a 1\nrotate arm 0 wild", "'wild' is no number")]
    [InlineData("rig other", "'other' is missing")]
    public void A_fault_names_its_line(string lines, string problem)
    {
        // Three lines stand before the inserted ones, and the fault is in the last of these: a
        // single line is reported as 4, a pair as 5.
        Write("broken", $"skeleton 1\nrig rig\n\n{lines}");
        // A fault is logged and gives null; nothing is thrown to the caller.
        Assert.Null(SkeletonData.Load("broken"));
        string error = Assert.Single(Errors);
        Assert.StartsWith($"skeleton/broken.txt({3 + lines.Split('\n').Length}): ", error);
        Assert.Contains(problem, error);
    }
}
