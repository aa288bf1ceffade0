using ContentBuilder.Art;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures.Monsters;

/// <summary>
/// What the painters of monsters share. Feet at (0, 0); a small monster is about 110 high. Joints: root, step, lift, body (on the ground, so that it can
/// be squashed), head, which carries the face; and where there are some, arms, feet, wings, and what swings.
/// </summary>
internal sealed class Critter
{
    private static readonly Tone Rage = Tone.Of("#FF3A2A");

    private readonly Monster _monster;

    public Critter(Monster monster)
    {
        _monster = monster;
        (Skin, Accent, Iris) = (Tone.Of(monster.Skin), Tone.Of(monster.Accent), Tone.Of(monster.Eyes));
        var (width, height) = monster.Size;
        Puppet = new Puppet
        {
            Pace = monster.Pace,
            Vigour = monster.Vigour,
            Grow = monster.Grow,
            Box = new SKRect(-width / 2, -height, width / 2, 0),
        };
        Puppet.Stand();
        Puppet.Joint("body", "lift", 0, 0);
        Puppet.Joint("head", "body", 0, -height * .45f);
        Puppet.Add(new Part("shadow", "shadow", Puppet["step"], c => c.Ground(0, 0, width * 1.06f, .4f)) { Sharpness = .25f });
        if (monster.Grow > 1) Flourish.AddFury(Puppet, width, height);
        Puppet.Points["effect"] = new Anchor(Puppet["body"], 0, -height * .5f);
        Puppet.Points["tip"] = new Anchor(Puppet["head"], width * .4f, -height * .4f);
    }

    public Puppet Puppet { get; }

    public Tone Skin { get; }

    public Tone Accent { get; }

    public Tone Iris { get; }

    /// <summary>A stiff part on a joint that is there already.</summary>
    public void Add(string slot, string joint, Action<SKCanvas> paint) => Puppet.Add(slot, joint, paint);

    /// <summary>A stiff part on a joint of its own.</summary>
    public void Add(string slot, string parent, float x, float y, Action<SKCanvas> paint, Sway? sway = null, float turn = 0)
    {
        Puppet.Joint(slot, parent, x, y, turn, sway);
        Puppet.Add(slot, slot, paint);
    }

    /// <summary>A body whose upper end wobbles.</summary>
    public void Wobble(string slot, float low, float high, Action<SKCanvas> paint, Sway sway)
    {
        var top = Puppet.Joint(slot + "_top", "body", 0, low, sway: sway);
        Puppet.Bend(slot, paint, new Anchor(Puppet["body"], 0, low), new Anchor(top, 0, high));
    }

    /// <summary>A tail or a scarf that swings from one end to the other.</summary>
    public void Dangle(string slot, string parent, SKPoint from, SKPoint to, Action<SKCanvas> paint, Sway sway)
    {
        SKPoint Way(float part) => new(from.X + ((to.X - from.X) * part), from.Y + ((to.Y - from.Y) * part));
        var upper = Puppet.Joint(slot, parent, from.X, from.Y, sway: sway);
        var lower = Puppet.Joint(slot + "_end", slot, Way(.5f).X, Way(.5f).Y, sway: sway with { Speed = sway.Speed * 1.25f });
        Puppet.Bend(slot, paint, new Anchor(Puppet[parent], from.X, from.Y), new Anchor(upper, Way(.35f).X, Way(.35f).Y), new Anchor(lower, Way(.85f).X, Way(.85f).Y));
    }

    /// <summary>Two feet below the body, the far one first.</summary>
    public void Feet(Tone t, float gap, float size = 1, string parent = "lift")
    {
        foreach (var (name, x) in new[] { ("foot", gap + 3), ("foot2", -gap) })
            Add(name, parent, x, -8, c => c.At(x, 0, size, () => c.Toy(Shape.Svg("M-14,-8 C-14,-22 16,-22 20,-6 C22,2 14,2 8,2 L-8,2 C-16,2 -14,-2 -14,-8Z"), t, 3)));
    }

    /// <summary>A small arm with a round hand; it hangs from (x, y) and points down and outwards.</summary>
    public void Arm(string name, float x, float y, float length, float thick, Tone t, float turn) =>
        Add(name, "body", x, y, c => c.Tube(Shape.Join(Shape.Limb(x, y, thick * .8f, x, y + length, thick), Shape.Oval(x, y + length, thick * 1.15f, thick * 1.1f)), t), turn: turn);

    /// <summary>Eyes and mouth in all their looks, about (x, y), as far apart as eyes at size 1 are. A large nose pushes the mouth down.</summary>
    public void Face(float x, float y, float size, Tone? around = null, float mouthBelow = 0)
    {
        var skin = around ?? Skin;
        foreach (string look in new[] { "mouth", "open", "hurt", "yawn" }) Puppet.Add("mouth", "head", c => c.At(x, y + mouthBelow, size, () => Features.Mouth(c, _monster.Jaw, skin, look)), look);
        foreach (string look in new[] { "eyes", "closed", "happy", "hurt" }) Puppet.Add("eyes", "head", c => c.At(x, y, size, () => Features.Eyes(c, _monster.Gaze, Iris, skin, look)), look);
        if (_monster.Grow > 1) Puppet.Add("eyes", "head", c => c.At(x, y, size, () => Features.Eyes(c, _monster.Gaze == Gaze.Glow ? Gaze.Glow : Gaze.Angry, Rage, skin, "eyes")), "fury");
    }
}
