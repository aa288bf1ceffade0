/*
 * Maps each kind of block to the look, sprites, action and splinters that the board shows for it.
 * Describe holds the mapping and runs once for each value of the enum, when the table is first
 * needed; the results stay in Rows, and Of only reads from there. Coloured kinds get a name
 * pattern in Colored, while obstacles and guns get a list of sprite names in Levels. Obstacle,
 * Cannon and Gatling add what the kinds of their group have in common.
 */
using Game.Board.Effects;
using QvCore.Puzzle.Common;
using static Game.Board.Views.BlockFace;
using View = Game.Board.Views.QvUIBlockObjectType;

namespace Game.Board.Views;

/// <summary>The client's table of all kinds of blocks. What they do is the rules' table, <see cref="BlockKinds"/>.</summary>
internal static class BlockFaces
{
    /// <summary>
    /// The same name as the last one that NumberedSprites builds for Special_Cannon, here for a gun
    /// that has this one picture only.
    /// </summary>
    private const string LargestCannon = "item_Cannon4";
    private const string LargestGatling = "item_GatlingGun4";

    /// <summary>
    /// A row's place must equal the number of its kind, since Of uses that number as the index.
    /// Enum.GetValues sorts by value, so this holds while the values run from 0 without gaps or
    /// doubles: if 5 were missing, kind 6 would get the row of kind 7.
    /// </summary>
    private static readonly BlockFace[] Rows = [.. Enum.GetValues<BlockTypeExt>().Select(Describe)];

    /// <summary>
    /// The cast to uint lets one comparison guard both ends: -1 becomes 4294967295 and fails it,
    /// just as a number past the last row does. Such a kind gets the row of None, which has the
    /// normal look, so callers need no check for null.
    /// </summary>
    public static BlockFace Of(BlockTypeExt kind) => (uint)kind < (uint)Rows.Length ? Rows[(int)kind] : Rows[(int)BlockTypeExt.None];

    /// <summary>
    /// There is no default arm, so a kind added to the enum needs one of its own here. Without it
    /// the switch throws while Rows is being filled, and then the whole table is unusable, not just
    /// the new kind.
    /// </summary>
    private static BlockFace Describe(BlockTypeExt kind) => kind switch
    {
        BlockTypeExt.None or BlockTypeExt.Normal or BlockTypeExt.Random01 or BlockTypeExt.MaxCount => new(View.Normal) { Colored = new("item_{1}") },
        BlockTypeExt.Horizontal => new(View.Horizontal) { Colored = new("item_{1}_s1") },
        BlockTypeExt.VenakaHorizontal => new(View.VenakaHorizontal) { Colored = new("item_{1}_s1") },
        BlockTypeExt.Vertical => new(View.Vertical) { Colored = new("item_{1}_s2") },
        BlockTypeExt.VenakaVertical => new(View.VenakaVertical) { Colored = new("item_{1}_s2") },
        BlockTypeExt.ColorGem => new(View.ColorGem) { Colored = new("item_{1}_s3") },
        BlockTypeExt.Missile => new(View.Missile) { Colored = new("itemblock_missile_{0}") },
        BlockTypeExt.DevilArrow => new(View.DevilArrow) { Colored = new("itemblock_devilarrow_{0}") },
        BlockTypeExt.Reinforced => new(View.Reinforced) { Colored = new("itemblock_reinforced_{0}") },
        BlockTypeExt.Witch => new(View.Witch) { Colored = new("itemblock_witch_{0}"), Action = QvUIBlockAnimationState.Execute },
        BlockTypeExt.Soldier => new(View.Soldier) { Colored = new("itemblock_soldier_{0}"), Action = QvUIBlockAnimationState.Execute },

        BlockTypeExt.Magicbook => new(View.Magicbook) { Colored = new("itemblock_magicbook_{0}") },
        BlockTypeExt.ButterFly => new(View.Butterfly) { Colored = new("itemblock_Butterfly_{0}") },
        BlockTypeExt.Egg => new(View.Egg) { Colored = new("itemblock_egg_{0}") },
        BlockTypeExt.ColorBomb => new(View.Bomb) { Colored = new("itemblock_bomb3_{0}") },
        BlockTypeExt.ColorClown => new(View.Clown) { Colored = new("itemblock_skyisland_clown_{0}") },
        BlockTypeExt.ColorBerry => new(View.Berry) { Colored = new("itemblock_skyisland_fruit_{0}3") },

        BlockTypeExt.SongPyeon => new(View.SongPyeon) { Colored = new("itemblock_songpyeon_{0}") },
        BlockTypeExt.Pumpkin => new(View.Pumpkin) { Colored = new("itemblock_pumpkin_{0}") },
        BlockTypeExt.Bible => new(View.Bible) { Colored = new("itemblock_Bible_{0}") },
        BlockTypeExt.Poison => new(View.Poison) { Colored = new("itemblock_poison_{0}") },
        BlockTypeExt.Charm => new(View.Charm) { Colored = new("itemblock_charm_{0}") },
        BlockTypeExt.Supplies => new(View.Supplies) { Colored = new("itemblock_supplies_{0}") },
        BlockTypeExt.Bag => new(View.Bag) { Colored = new("itemblock_bag_{0}") },

        BlockTypeExt.Stone => Obstacle("itemblock_stone_", 3, QvPuzzleUIEffectType.StoneBlockHpDecrease),
        BlockTypeExt.Box => Obstacle("itemblock_box_", 5, QvPuzzleUIEffectType.BoxBlockHpDecrease),
        BlockTypeExt.Oak => Obstacle("itemblock_oak_", 2, QvPuzzleUIEffectType.OakBlockHpDecrease),
        BlockTypeExt.Swamp => new(View.Swamp) { Levels = NumberedSprites("itemblock_swamp_", 2) },

        BlockTypeExt.Special_Cannon => Cannon(View.Special_Cannon, NumberedSprites("item_Cannon", 4)),
        BlockTypeExt.Special_OldCannon => Cannon(View.Special_OldCannon, NumberedSprites("item_Cannon", 4)),
        BlockTypeExt.EnemyCanon => Cannon(View.EnemyCannon, LargestCannon),
        BlockTypeExt.RotatingCanon => Cannon(View.RotatingCannon, "dummy_itemblock_rotating_cannon"),
        BlockTypeExt.Special_Gatling => Gatling(View.Special_Gatling, NumberedSprites("item_GatlingGun", 4)),
        BlockTypeExt.Special_EnhancedGatling => Gatling(View.Special_EnhancedGatling, LargestGatling),
        BlockTypeExt.Special_SnowGatling => Gatling(View.Special_SnowGatling, LargestGatling),
    };

    /// <summary>
    /// These kinds share one layout and differ in sprites and splinters alone. A count of 3 for
    /// stone gives itemblock_stone_1 to itemblock_stone_3, with the first at index 0.
    /// </summary>
    private static BlockFace Obstacle(string sprites, int count, QvPuzzleUIEffectType splinters) =>
        new(View.HPBasedSpriteBlock) { Levels = NumberedSprites(sprites, count), Splinters = splinters };

    /// <summary>
    /// Thanks to params, a caller passes either a ready array with a name for each level or a
    /// single name, which becomes an array of one.
    /// </summary>
    private static BlockFace Cannon(View view, params string[] levels) => new(view) { Levels = levels, Action = QvUIBlockAnimationState.CannonShoot };

    /// <summary>
    /// The clip of this action is the one for which GatlingBlockSpineAnimation stretches its muzzle
    /// fire.
    /// </summary>
    private static BlockFace Gatling(View view, params string[] levels) => new(view) { Levels = levels, Action = QvUIBlockAnimationState.GattlingShoot };
}
