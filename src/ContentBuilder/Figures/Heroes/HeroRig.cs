using ContentBuilder.Art;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>
/// Puts a hero together, from back to front. The right arm of the picture is the far one and holds the weapon; the other one lies over the
/// body. Joints: root, body, chest, head, brows; arm, fore, gear; arm2, fore2, off; foot, foot2; and what swings.
/// </summary>
internal sealed class HeroRig
{
    private readonly Hero _hero;
    private readonly Puppet _puppet;
    private readonly Tone _accent;
    private readonly float _wide;
    private readonly float _high;
    private readonly float _headY;
    private readonly float _headScale;

    /// <summary>How much more hair there is: it grows when a hero awakens.</summary>
    private readonly float _mane;

    private float Tip => GearRack.Tip(_hero.Hand) * (_hero.Regalia is null ? 1 : 1.3f);

    private HeroRig(Hero hero)
    {
        _hero = hero;
        _accent = Palette.Of(hero.Element);
        (_wide, _high) = (hero.Frame.Wide, hero.Frame.High);
        _headScale = .96f * hero.Frame.Head;
        _mane = hero.Glory == Glory.None ? 1 : 1.2f;
        _headY = (-108 * _high) - (39 * _headScale);
        _puppet = new Puppet { Pace = hero.Pace, Vigour = hero.Vigour, Grow = hero.Grow, Box = new SKRect(-46 * _wide, _headY - 50, 46 * _wide, 0) };
    }

    public static Puppet Build(Hero hero)
    {
        var rig = new HeroRig(hero);
        rig.AddJoints();
        rig.AddBack();
        bool isBefore = hero.Hand is Gear.Lute or Gear.Book or Gear.Teacup;
        if (!isBefore) rig.AddArm("arm", "fore", "hand", "gear", hero.Hand);
        if (hero.Suit == Suit.Wax) Dish.Add(rig._puppet);
        if (hero.Suit is not (Suit.Wax or Suit.Tub)) rig.AddLegs();
        rig.AddTorso();
        if (hero.Suit == Suit.Tub) Bath.Add(rig._puppet);
        if (isBefore) rig.AddArm("arm", "fore", "hand", "gear", hero.Hand);
        rig.AddArm("arm2", "fore2", "hand2", "off", hero.Off);
        rig.AddHead();
        rig.AddFlourish();
        foreach (var (animation, move) in new[]
        {
            ("idle", hero.Idle), ("attack", hero.Attack), ("skill", hero.Skill), ("hit", "hit"), ("win", hero.Win), ("fall", "fall"), ("run", "run"), ("paralyzed", "paralyzed"), ("asleep", "asleep"),
        }) rig._puppet.Moves[animation] = move;
        if (hero.Grow > 1)
        {
            MoveBook.AddBoss(rig._puppet);
            rig._puppet.Moves["idle_rage"] = "idle_rage";
        }

        Expressions.AddTo(rig._puppet);
        return rig._puppet;
    }

    private void AddJoints()
    {
        var (stance, p) = (_hero.Stance, _puppet);
        p.Stand();
        p.Joint("body", "lift", 0, -44 * _high);
        p.Joint("chest", "body", 0, -62 * _high, -stance.Lean);
        p.Joint("head", "chest", 2, -103 * _high, -stance.Tilt);
        p.Joint("brows", "head", 5, _headY - (12 * _headScale));
        AddArmJoints("arm", "fore", "gear", 21 * _wide, stance.Arm, stance.Fore, stance.Gear);
        AddArmJoints("arm2", "fore2", "off", -25 * _wide, stance.Arm2, stance.Fore2, stance.Off);
        p.Joint("foot", "lift", 14 * _wide, -17).Shift = new SKPoint(stance.Apart, 0);
        p.Joint("foot2", "lift", -15 * _wide, -17).Shift = new SKPoint(-stance.Apart, 0);
        p.Points["effect"] = new Anchor(p["chest"], 0, -80 * _high);
        p.Points["tip"] = new Anchor(p["gear"], p["gear"].Place.X, p["gear"].Place.Y - Tip);
    }

    private void AddArmJoints(string arm, string fore, string gear, float x, float turn, float bend, float lean)
    {
        float scale = _hero.Frame.Arm, y = -94 * _high;
        _puppet.Joint(arm, "chest", x, y, turn);
        var lower = _puppet.Joint(fore, arm, x, y + (Sleeves.Elbow * scale), bend);
        _puppet.Joint(gear, fore, x, y + ((Sleeves.Reach + 3) * scale), -lean - lower.StandingTurn);
    }

    private void AddBack()
    {
        var p = _puppet;
        p.Add(new Part("shadow", "shadow", p["step"], c => c.Ground(0, 0, 104 * _wide, .4f)) { Sharpness = .25f });
        if (_hero.Grow > 1) Flourish.AddFury(p, 130 * _wide, 50 - _headY);
        if (_hero.Glory != Glory.None) Finery.AddGlory(p, _hero, _headY);
        var hat = Hats.Pieces(_hero.Hat, Tone.Of(_hero.HatColor), _accent);
        foreach (var piece in hat.Where(static piece => piece.IsBehind)) p.Add("hat_back", "head", OnHead(piece.Paint));
        if (_hero.Cut != Cut.None) AddHair();
        if (_hero.Cape is { } cape) AddCape(Tone.Of(cape));
        if (_hero.Suit == Suit.Tin) AddKey();
    }

    private void AddHair()
    {
        var hair = Tone.Of(_hero.Hair);
        var dark = hair with { Base = hair.Shade, Light = hair.Base, Shade = hair.Deep };
        int number = 0;
        foreach (var (cut, from, tip) in HairData.Hanging(_hero.Tail))
        {
            var outline = Shape.Move(cut, from.X, from.Y, _mane, _mane);
            SKPoint to = Between(from, tip, _mane);
            number++;
            SKPoint start = ToFigure(from), end = ToFigure(to), middle = Between(start, end, .5f);
            var upper = _puppet.Joint($"hair{number}", "head", start.X, start.Y, sway: Sway.Hair);
            var lower = _puppet.Joint($"hair{number}_end", $"hair{number}", middle.X, middle.Y, sway: Sway.Hair with { Speed = 2.3f });
            SKPoint first = Between(start, end, .4f), second = Between(start, end, .85f);
            _puppet.Bend($"hair{number}", OnHead(c =>
            {
                c.Toy(outline, dark);
                c.Inside(outline, () => c.Line($"M{from.X - 8},{from.Y} Q{((from.X + to.X) / 2) - 14},{(from.Y + to.Y) / 2} {to.X - 4},{to.Y} M{from.X + 10},{from.Y} Q{((from.X + to.X) / 2) + 8},{(from.Y + to.Y) / 2} {to.X + 8},{to.Y}", hair.Deep.Fade(.45f), 3));
            }), new Anchor(_puppet["head"], start.X, start.Y), new Anchor(upper, first.X, first.Y), new Anchor(lower, second.X, second.Y));
        }

        if (HairData.Back(_hero.Tail) is { } back) _puppet.Add("hair_back", "head", OnHead(c => c.Toy(Shape.Move(back, 2, 0, MathF.Sqrt(_mane), MathF.Sqrt(_mane)), dark)));
    }

    private void AddCape(Tone t)
    {
        var p = _puppet;
        var upper = p.Joint("cape", "chest", -14 * _wide, -98 * _high, sway: Sway.Cloth);
        var lower = p.Joint("cape_end", "cape", -36 * _wide, -56 * _high, sway: Sway.Cloth with { Speed = 1.9f });
        p.Bend("cape", OnBody(c =>
        {
            using var cape = Shape.Svg("M-22,-108 C-52,-86 -72,-42 -78,-10 C-66,-16 -56,-4 -44,-8 C-32,0 -18,-8 -6,-6 L24,-100Z");
            c.Toy(cape, t, 3, 10);
            c.Line("M-30,-88 C-44,-60 -54,-36 -57,-14 M-18,-86 C-24,-60 -30,-36 -31,-12", t.Deep.Fade(.4f), 3);
            if (_hero.Glory != Glory.None) Finery.CapeHem(c, cape);
        }), new Anchor(p["chest"], -6 * _wide, -104 * _high), new Anchor(upper, -28 * _wide, -74 * _high), new Anchor(lower, -44 * _wide, -26 * _high));
    }

    /// <summary>The key that winds up a tin figure, seen from the side: turning makes it flat and broad again.</summary>
    private void AddKey()
    {
        float x = -34 * _wide, y = -76 * _high;
        _puppet.Joint("key", "chest", x, y);
        _puppet.Add("key", "key", c => c.At(x, y, 1, () =>
        {
            c.Toy(Shape.Limb(2, 0, 5, -22, 0, 5), Palette.Gold, 2.8f);
            foreach (int side in new[] { -1, 1 })
            {
                c.Rim(Shape.Oval(-30, side * 13, 9, 11), Palette.Gold.Line, 12);
                c.Rim(Shape.Oval(-30, side * 13, 9, 11), Palette.Gold.Base, 6.4f);
            }
        }));
    }

    private void AddArm(string arm, string fore, string hand, string gear, Gear held)
    {
        Joint upper = _puppet[arm], lower = _puppet[fore], grip = _puppet[gear];
        var (x, y) = (upper.Place.X, upper.Place.Y);
        float scale = _hero.Frame.Arm;
        var skin = _hero.Gloves is { } gloves ? Tone.Of(gloves) : Tone.Skin(_hero.Skin);
        bool isShield = held is Gear.Shield or Gear.TinShield or Gear.Bucket or Gear.Drum;
        if (held == Gear.Canopy) AddCanopy();
        else if (!isShield) AddGear();
        _puppet.Add(hand, fore, c => c.At(x, y, scale, () => Sleeves.Hand(c, skin)));
        _puppet.Bend(arm, c => c.At(x, y, scale, () => Sleeves.Arm(c, _hero)), new Anchor(upper, x, y + (6 * scale)), new Anchor(lower, x, y + ((Sleeves.Elbow + 10) * scale)));
        if (isShield) AddGear();

        void AddGear()
        {
            if (held == Gear.None) return;
            _puppet.Add(gear, gear, c => c.At(grip.Place.X, grip.Place.Y, .92f, () =>
            {
                if (gear == "gear" && _hero.Regalia is { } regalia) regalia.InHand(c);
                else GearRack.Draw(c, held, _accent);
            }));
            if (held == Gear.Bow) _puppet.Add(new Part("arrow", "arrow", grip, c => c.At(grip.Place.X, grip.Place.Y, .92f, () => GearRack.Arrow(c, _accent))) { IsHidden = true });
        }
    }

    /// <summary>An umbrella rests on the shoulder: it keeps upright whatever the arm does.</summary>
    private void AddCanopy()
    {
        float x = -17 * _wide, y = -52 * _high;
        _puppet.Joint("canopy", "chest", x, y, sway: Sway.Tip with { Length = -120 });
        _puppet.Add("canopy", "canopy", c => c.At(x, y, .92f, () => GearRack.Draw(c, Gear.Canopy, _accent), 10));
    }

    private void AddLegs()
    {
        foreach (string foot in new[] { "foot", "foot2" })
        {
            var ankle = _puppet[foot];
            float x = ankle.Place.X, hip = -46 * _high, scale = MathF.Sqrt(_wide);
            if (!Wardrobe.IsLong(_hero.Suit))
                _puppet.Bend("leg" + foot[4..], c => c.At(x * .92f, hip, scale, () => Sleeves.Leg(c, _hero, (-hip - 18) / scale)), new Anchor(_puppet["body"], x, hip + 4), new Anchor(ankle, x, -20));
            _puppet.Add(foot, foot, c => c.At(x, -17, scale, () => c.At(0, 18 * ((1 / scale) - 1), 1, () => Sleeves.Foot(c, _hero))));
        }
    }

    private void AddTorso()
    {
        var p = _puppet;
        var anchors = new List<Anchor> { new(p["body"], 0, -48 * _high), new(p["chest"], 0, -88 * _high) };
        if (_hero.Suit is Suit.Robe or Suit.Apron or Suit.Frills or Suit.Coat or Suit.Raincoat
            or Suit.Tower or Suit.Smock or Suit.Shawl or Suit.Petals)
        {
            var skirt = p.Joint("skirt", "body", 0, -52 * _high, sway: Sway.Cloth with { Speed = 2.6f, Hang = .8f });
            anchors.Insert(0, new Anchor(skirt, 0, -10 * _high));
        }

        p.Bend("torso", OnBody(c => Wardrobe.Torso(c, _hero, _accent)), [.. anchors]);
        if (_hero.Glory != Glory.None) p.Add("collar", "chest", OnBody(c => Finery.Collar(c, _accent)));
    }

    private void AddHead()
    {
        var (p, hero) = (_puppet, _hero);
        p.Add("face", "head", OnHead(c => Face.Skin(c, hero)));
        if (hero.Beard != Beard.None) p.Add("beard", "head", OnHead(c => Face.DrawBeard(c, hero)));
        foreach (string look in new[] { "mouth", "open", "happy", "hurt", "yawn" }) p.Add("mouth", "head", OnHead(c => Face.Mouth(c, hero, look)), look);
        foreach (string look in new[] { "eyes", "half", "closed", "happy", "hurt", "wink" }) p.Add("eyes", "head", OnHead(c => Face.Eyes(c, hero, look)), look);
        if (hero.Grow > 1) p.Add("eyes", "head", OnHead(c => Face.Eyes(c, hero with { Eye = EyeKind.Sharp, Eyes = "#FF4A2E", Mood = Mood.Fierce }, "eyes")), "fury");
        AddFrontHair();
        p.Add("brows", "brows", OnHead(c => Face.Brows(c, hero)));
        if (hero.Eyewear != Eyewear.None) p.Add("glasses", "head", OnHead(hero.Eyewear == Eyewear.Clover ? Face.Monocle : Face.Glasses));
        if (hero.Regalia is { IsUnderHat: true } fan) p.Add("crest", "head", OnHead(fan.OnHead));
        int number = 0;
        foreach (var piece in Hats.Pieces(hero.Hat, Tone.Of(hero.HatColor), _accent).Concat(Hats.Through(hero.Under.Hat, Tone.Of(hero.Under.Color), _accent)).Where(static piece => !piece.IsBehind))
        {
            string name = number++ == 0 ? "hat" : $"hat{number}";
            if (piece.Sway is null) p.Add(name, "head", OnHead(piece.Paint));
            else
            {
                var pivot = ToFigure(piece.Pivot);
                p.Joint(name, "head", pivot.X, pivot.Y, sway: piece.Sway);
                p.Add(name, name, OnHead(piece.Paint));
            }
        }

        if (hero.Regalia is { IsUnderHat: false } crest) p.Add("crest", "head", OnHead(crest.OnHead));
    }

    private void AddFrontHair()
    {
        if (HairData.Front(_hero.Cut) is not { } outline) return;
        var hair = Tone.Of(_hero.Hair);
        bool isCovered = Hats.Covers(_hero.Hat);
        var paint = OnHead(c =>
        {
            if (isCovered) c.ClipRect(new SKRect(-90, -48, 90, 90));
            c.Toy(outline, hair, 2.8f, 9);
            HairData.Strands(c, outline, hair);
        });
        if (isCovered || _hero.Cut is not (Cut.Flame or Cut.Spiky or Cut.Tousled or Cut.Curly))
        {
            _puppet.Add("hair", "head", paint);
            return;
        }

        // A tuft that stands up nods when the head does.
        SKPoint root = ToFigure(new(2, -44)), tip = ToFigure(new(8, -92));
        var tuft = _puppet.Joint("tuft", "head", root.X, root.Y, sway: Sway.Tip with { Length = -90 });
        _puppet.Bend("hair", paint, new Anchor(_puppet["head"], root.X, root.Y), new Anchor(tuft, tip.X, tip.Y));
    }

    private void AddFlourish()
    {
        Flourish.AddDust(_puppet, 100 * _wide);
        if (_hero.Hand is Gear.None or Gear.Lute or Gear.Book or Gear.Teacup) return;
        float reach = (Sleeves.Reach * _hero.Frame.Arm) + (Tip * .92f);
        Flourish.AddSmear(_puppet, 21 * _wide, -94 * _high, MathF.Max(reach, 90), _accent);
    }

    private Action<SKCanvas> OnHead(Action<SKCanvas> paint) => c => c.At(0, _headY, _headScale, () => paint(c));

    private Action<SKCanvas> OnBody(Action<SKCanvas> paint) => c =>
    {
        c.Scale(_wide, _high);
        paint(c);
    };

    private SKPoint ToFigure(SKPoint head) => new(head.X * _headScale, _headY + (head.Y * _headScale));

    private static SKPoint Between(SKPoint from, SKPoint to, float way) => new(from.X + ((to.X - from.X) * way), from.Y + ((to.Y - from.Y) * way));
}
