using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>Things held in a hand. (0, 0) is the grip; up is -y. Blunt and big: a toy weapon reads at 40 px.</summary>
internal static class GearRack
{
    private static readonly Tone Iron = Tone.Of("#7C86A8");

    /// <summary>Height of the end above the grip, where a shot or a spell begins.</summary>
    public static float Tip(Gear gear) => gear switch
    {
        Gear.Greatsword => 120,
        Gear.Sword or Gear.Staff or Gear.Spear or Gear.Trident or Gear.Pitchfork or Gear.LampPole or Gear.Snuffer => 104,
        Gear.Hammer or Gear.Axe or Gear.Umbrella or Gear.Mace or Gear.Log or Gear.MoonWand => 76,
        Gear.Popper or Gear.Cone or Gear.Lens or Gear.Brush or Gear.Pillow or Gear.Bell => 96,
        Gear.Cutlass or Gear.Pan or Gear.Dagger or Gear.Wrench or Gear.Wool => 60,
        _ => 24,
    };

    public static void Draw(SKCanvas c, Gear gear, Tone accent)
    {
        switch (gear)
        {
            case Gear.Sword: Blade(c, accent, 9.5f, 100); break;
            case Gear.Greatsword: Blade(c, accent, 14.5f, 124); break;
            case Gear.Dagger:
                c.Toy(Shape.Svg("M-8,-12 C-10,-40 -4,-60 13,-72 C15,-46 12,-26 8,-12Z"), Palette.Steel, 2.8f, 5);
                c.Line("M0,-18 C0,-38 4,-52 9,-60", Palette.Steel.Deep.Fade(.4f), 2.4f);
                c.Toy(Shape.Box(-14, -16, 28, 9, 4.5f), Palette.Gold, 2.4f);
                c.Toy(Shape.Limb(0, -4, 4.5f, 0, 12, 4.5f), accent, 2.4f);
                break;
            case Gear.Cutlass:
                c.Toy(Shape.Svg("M-7,-10 C-12,-34 -8,-62 14,-84 C20,-58 20,-30 8,-10Z"), Palette.Steel, 2.8f, 6);
                c.Line("M0,-16 C-1,-38 4,-56 11,-68", Palette.Steel.Deep.Fade(.4f), 2.6f);
                c.Toy(Shape.Limb(0, -6, 4.8f, 0, 13, 4.8f), Palette.Wood, 2.4f);
                c.Rim(Shape.Svg("M-8,-11 C8,-14 20,-8 18,4 C16,14 8,16 2,15"), Palette.Gold.Line, 8);
                c.Rim(Shape.Svg("M-8,-11 C8,-14 20,-8 18,4 C16,14 8,16 2,15"), Palette.Gold.Base, 4);
                break;
            case Gear.Staff:
                c.Toy(Shape.Limb(0, -74, 5, 0, 58, 5), Palette.Wood, 2.8f);
                c.Line("M-4,-30 L4,-26 M-4,20 L4,24", Palette.Wood.Deep, 3);
                c.Toy(Shape.Svg("M-7,-68 C-34,-84 -30,-124 2,-126 C34,-124 34,-88 10,-80 C24,-96 18,-112 2,-112 C-14,-112 -16,-92 -2,-80 L6,-68Z"), Palette.Gold, 2.8f);
                c.Halo(1, -97, 32, accent.Light, .7f);
                c.Toy(Shape.Star(1, -97, 15, 8, 5, 4), accent, 2.4f, 0, .8f);
                break;
            case Gear.MoonWand:
                c.Toy(Shape.Limb(0, -42, 3.8f, 0, 16, 4.8f), Palette.Purple, 2.6f);
                c.Toy(Shape.Oval(0, -38, 6, 4), Palette.Gold, 2);
                c.Halo(0, -64, 36, Palette.Sun, .8f);
                using (var moon = Shape.Oval(0, -64, 21, 21).Op(Shape.Oval(9, -70, 17, 17), SKPathOp.Difference)) c.Toy(moon, Palette.Gold, 2.8f, 0, .4f);
                c.Toy(Shape.Star(10, -69, 8, 4, 5, 2), Palette.Cream, 1.8f);
                break;
            case Gear.Hammer:
                c.Toy(Shape.Limb(0, -60, 5.5f, 0, 24, 5.5f), Palette.Wood, 2.8f);
                c.Toy(Shape.Box(-33, -94, 66, 42, 11), Iron, 3.2f, 9, .4f);
                c.Toy(Shape.Box(-9, -97, 18, 48, 5), Palette.Gold, 2.6f);
                break;
            case Gear.Spear:
                c.Toy(Shape.Limb(0, -70, 4.6f, 0, 56, 4.6f), Palette.Wood, 2.8f);
                c.Toy(Shape.Svg("M0,-124 C17,-106 17,-88 7,-72 L-7,-72 C-17,-88 -17,-106 0,-124Z"), Palette.Steel, 3, 5);
                c.Line("M0,-112 L0,-78", Palette.Steel.Deep.Fade(.4f), 2.6f);
                c.Toy(Shape.Svg("M-9,-70 C-22,-60 -26,-50 -22,-42 C-14,-46 -10,-54 0,-58 C10,-54 14,-46 22,-42 C26,-50 22,-60 9,-70Z"), accent, 2.4f, 4);
                break;
            case Gear.Trident:
                c.Toy(Shape.Limb(0, -66, 4.6f, 0, 56, 4.6f), Palette.Gold, 2.8f);
                c.Toy(Shape.Svg("M-6,-62 C-26,-62 -30,-84 -26,-112 C-18,-104 -14,-94 -14,-82 C-12,-78 -8,-76 -6,-78 L0,-124 L6,-78 C8,-76 12,-78 14,-82 C14,-94 18,-104 26,-112 C30,-84 26,-62 6,-62Z"), Palette.Gold, 3, 5, .3f);
                c.Toy(Shape.Oval(0, -64, 8, 8), accent, 2.2f, 0, .9f);
                break;
            case Gear.Pitchfork:
                c.Toy(Shape.Limb(0, -70, 5.4f, 0, 58, 5.4f), Palette.Wood, 2.8f);
                c.Toy(Shape.Svg("M-7,-64 C-28,-66 -34,-80 -33,-122 C-26,-122 -24,-120 -23,-116 L-21,-84 C-16,-78 -10,-78 -6,-80 L-5,-126 C-2,-130 2,-130 5,-126 L6,-80 C10,-78 16,-78 21,-84 L23,-116 C24,-120 26,-122 33,-122 C34,-80 28,-66 7,-64Z"), Iron, 3, 5, .3f);
                c.Toy(Shape.Box(-8, -70, 16, 12, 4), accent, 2.2f);
                break;
            case Gear.LampPole:
                c.Toy(Shape.Limb(0, -76, 4.6f, 0, 58, 4.6f), Palette.Wood, 2.8f);
                c.Rim(Shape.Svg("M0,-78 C0,-96 14,-100 24,-92"), Palette.Gold.Line, 8);
                c.Rim(Shape.Svg("M0,-78 C0,-96 14,-100 24,-92"), Palette.Gold.Base, 4);
                c.Halo(25, -68, 34, SKColor.Parse("#FFC94A"), .95f);
                c.Toy(Shape.Round(4, (14, -80), (36, -80), (33, -56), (17, -56)), Palette.Yellow, 2.6f, 4, .6f);
                c.Toy(Shape.Svg("M11,-79 L25,-92 L39,-79Z"), Palette.Gold, 2.4f);
                c.Toy(Shape.Box(14, -58, 22, 6, 3), Palette.Gold, 2.2f);
                break;
            case Gear.Bow:
                c.Line("M-8,-62 L-8,58", SKColors.White, 2.4f);
                c.Toy(Shape.Svg("M-12,-68 C22,-52 30,-22 20,-3 C30,18 22,48 -12,64 C-17,60 -15,55 -10,53 C10,38 14,18 8,-2 C14,-22 10,-42 -10,-57 C-15,-59 -17,-64 -12,-68Z"), Palette.Wood, 3);
                c.Toy(Shape.Box(8, -14, 15, 24, 6), accent, 2.4f);
                break;
            case Gear.Axe:
                c.Toy(Shape.Limb(0, -72, 5, 0, 30, 5.4f), Palette.Wood, 2.8f);
                c.Toy(Shape.Svg("M-4,-78 C-14,-82 -20,-80 -28,-84 L-26,-64 C-18,-66 -12,-64 -4,-58Z"), Iron, 2.8f, 4);
                c.Toy(Shape.Svg("M2,-82 C16,-86 30,-92 38,-92 C46,-76 46,-58 36,-44 C28,-48 16,-56 2,-56Z"), Palette.Red, 3, 7, .35f);
                c.Line("M39,-86 C43,-74 42,-60 36,-50", Palette.Steel.Light, 4.4f);
                break;
            case Gear.Log:
                c.Toy(Shape.Svg("M-8,18 C-10,-10 -20,-50 -22,-72 C-20,-92 20,-94 24,-74 C22,-50 12,-10 9,18 C4,23 -4,23 -8,18Z"), Palette.Wood, 3.2f, 9);
                c.Toy(Shape.Oval(1, -80, 20, 9), Palette.Cream, 2.4f, 3);
                c.Rim(Shape.Oval(1, -80, 11, 5), Palette.Cream.Deep, 2.2f);
                c.Line("M-10,-60 C-8,-40 -4,-20 -3,0 M10,-58 C8,-40 6,-26 5,-10", Palette.Wood.Deep.Fade(.7f), 2.8f);
                c.Toy(Shape.Svg("M18,-52 C30,-62 42,-60 46,-54 C40,-44 28,-42 17,-46Z"), Palette.Green, 2.4f, 4);
                break;
            case Gear.Mace:
                c.Toy(Shape.Limb(0, -50, 5, 0, 22, 5), Iron, 2.8f);
                c.Toy(Shape.Star(0, -66, 27, 19, 8, 5), Palette.Gold, 3, 6, .3f);
                c.Toy(Shape.Oval(0, -66, 13, 13), accent, 2.4f, 0, .7f);
                break;
            case Gear.Pan:
                c.Toy(Shape.Limb(0, -26, 4.6f, 0, 14, 5.4f), Palette.Wood, 2.6f);
                c.Toy(Shape.Oval(0, -54, 30, 30), Iron, 3.2f, 8, .2f);
                c.Toy(Shape.Oval(0, -54, 21.5f, 21.5f), Iron with { Base = Iron.Shade, Light = Iron.Base }, 2, 5);
                c.Toy(Shape.Balls(-4, -56, 10, 5, -52, 10, -1, -48, 8), Palette.Snow, 2, 3);
                c.Toy(Shape.Oval(0, -53, 5.6f, 5.2f), Palette.Yellow, 1.6f, 0, .7f);
                break;
            case Gear.Umbrella:
                c.Toy(Shape.Svg("M-4,-12 C-16,-30 -14,-66 0,-96 C14,-66 16,-30 4,-12Z"), accent, 3, 6);
                c.Line("M-4,-20 C-6,-44 -4,-66 0,-88 M5,-20 C7,-44 5,-66 1,-88", accent.Deep.Fade(.6f), 2.4f);
                c.Toy(Shape.Balls(-8, -14, 5.5f, 0, -11, 5.5f, 8, -14, 5.5f), Tone.Of("#FFD0EE"), 2.2f);
                c.Line("M0,-94 L0,-106", Palette.Steel.Line, 6);
                c.Line("M0,-94 L0,-106", Palette.Steel.Light, 2.6f);
                c.Rim(Shape.Svg("M0,-10 L0,22 C0,34 14,34 14,24"), Palette.Wood.Line, 9);
                c.Rim(Shape.Svg("M0,-10 L0,22 C0,34 14,34 14,24"), Palette.Wood.Base, 4.4f);
                break;
            case Gear.Wrench:
                c.Toy(Shape.Svg("M-6,18 L-6,-34 C-18,-40 -20,-58 -10,-66 L-10,-50 L0,-44 L10,-50 L10,-66 C20,-58 18,-40 6,-34 L6,18 C4,24 -4,24 -6,18Z"), Palette.Steel, 3, 6, .3f);
                break;
            case Gear.Snuffer:
                c.Toy(Shape.Limb(0, -70, 4.6f, 0, 58, 4.6f), Palette.Gold, 2.8f);
                c.Rim(Shape.Svg("M0,-70 C0,-96 18,-98 26,-86"), Palette.Gold.Line, 8);
                c.Rim(Shape.Svg("M0,-70 C0,-96 18,-98 26,-86"), Palette.Gold.Base, 4);
                c.Toy(Shape.Svg("M28,-94 C36,-80 44,-64 48,-46 C38,-38 16,-38 6,-46 C12,-64 20,-80 28,-94Z"), Palette.Gold, 3, 7, .3f);
                c.Line("M12,-54 C22,-48 34,-48 43,-54", Palette.Gold.Deep, 3);
                break;
            case Gear.Hook:
                c.Toy(Shape.Svg("M-9,-2 L9,-2 L7,-14 L-7,-14Z"), Palette.Gold, 2.4f);
                c.Rim(Shape.Svg("M0,-14 L0,-24 C0,-30 14,-28 14,-40 C14,-52 -4,-54 -8,-44"), Palette.Steel.Line, 10);
                c.Rim(Shape.Svg("M0,-14 L0,-24 C0,-30 14,-28 14,-40 C14,-52 -4,-54 -8,-44"), Palette.Steel.Base, 5);
                break;
            case Gear.Quill:
                c.Toy(Shape.Svg("M-2,-6 C-16,-30 -10,-62 14,-78 C22,-54 16,-26 2,-6Z"), Palette.Snow, 2.6f, 6);
                c.Line("M0,12 L4,-30 C6,-44 8,-56 12,-66", Palette.Gold.Shade, 2.8f);
                break;
            case Gear.Ladle or Gear.Trumpet or Gear.Purse or Gear.Spyglass or Gear.Stamp or Gear.PaperLantern: GearRackTown.Draw(c, gear, accent); break;
            case Gear.Cake or Gear.Canopy or Gear.Orb: GearRackCare.Draw(c, gear); break;
            case >= Gear.Popper: GearRackLarge.Draw(c, gear); break;
            default: GearRackSmall.Draw(c, gear, accent); break;
        }
    }

    /// <summary>Lies on the bow, ready to fly to the right.</summary>
    public static void Arrow(SKCanvas c, Tone accent)
    {
        c.Toy(Shape.Svg("M-40,-10 L-26,-3 L-40,4 L-30,4 L-18,-3 L-30,-10Z"), accent, 2.2f, 3);
        c.Line("M-34,-3 L40,-3", Palette.Wood.Line, 6);
        c.Line("M-34,-3 L40,-3", Palette.Wood.Light, 2.6f);
        c.Toy(Shape.Round(2.5f, (38, -12), (56, -3), (38, 6)), Palette.Steel, 2.4f, 3);
    }

    private static void Blade(SKCanvas c, Tone accent, float half, float length)
    {
        c.Toy(Shape.Round(7, (-half, -14), (-half - 1, 18 - length), (0, -length - 3), (half + 1, 18 - length), (half, -14)), Palette.Steel, 3, half * .65f);
        c.Line($"M0,-22 L0,{22 - length}", Palette.Steel.Deep.Fade(.45f), half * .32f);
        c.Toy(Shape.Limb(0, -6, 5, 0, 16, 5), Palette.Wood, 2.6f);
        c.Toy(Shape.Box((-half * 1.6f) - 7, -21, (half * 3.2f) + 14, 13, 6), Palette.Gold, 2.8f);
        c.Toy(Shape.Oval(0, 20, 7, 7), accent, 2.6f, 0, .6f);
    }
}
