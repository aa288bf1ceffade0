using QvCore.Puzzle.Common;

namespace Game.Board.Views;

/// <summary>From the rules' description of a block to what shows it.</summary>
public static class QvPuzzleUIUtils
{
    public static QvUIBlockObjectType ConvertToBlockObjectType(BlockType blockType, BlockTypeExt typeExt) => typeExt switch
    {
        BlockTypeExt.Horizontal => QvUIBlockObjectType.Horizontal,
        BlockTypeExt.Vertical => QvUIBlockObjectType.Vertical,
        BlockTypeExt.ColorGem => QvUIBlockObjectType.ColorGem,
        BlockTypeExt.Missile => QvUIBlockObjectType.Missile,
        BlockTypeExt.Magicbook => QvUIBlockObjectType.Magicbook,
        BlockTypeExt.ButterFly => QvUIBlockObjectType.Butterfly,
        BlockTypeExt.ColorBomb => QvUIBlockObjectType.Bomb,
        BlockTypeExt.ColorClown => QvUIBlockObjectType.Clown,
        BlockTypeExt.ColorBerry => QvUIBlockObjectType.Berry,
        BlockTypeExt.Special_Cannon => QvUIBlockObjectType.Special_Cannon,
        BlockTypeExt.Special_Gatling => QvUIBlockObjectType.Special_Gatling,
        BlockTypeExt.EnemyCanon => QvUIBlockObjectType.EnemyCannon,
        BlockTypeExt.RotatingCanon => QvUIBlockObjectType.RotatingCannon,
        BlockTypeExt.Stone or BlockTypeExt.Box or BlockTypeExt.Oak => QvUIBlockObjectType.HPBasedSpriteBlock,
        BlockTypeExt.Swamp => QvUIBlockObjectType.Swamp,
        BlockTypeExt.Reinforced => QvUIBlockObjectType.Reinforced,
        BlockTypeExt.Special_EnhancedGatling => QvUIBlockObjectType.Special_EnhancedGatling,
        BlockTypeExt.Special_OldCannon => QvUIBlockObjectType.Special_OldCannon,
        BlockTypeExt.SongPyeon => QvUIBlockObjectType.SongPyeon,
        BlockTypeExt.Pumpkin => QvUIBlockObjectType.Pumpkin,
        BlockTypeExt.Special_SnowGatling => QvUIBlockObjectType.Special_SnowGatling,
        BlockTypeExt.Egg => QvUIBlockObjectType.Egg,
        BlockTypeExt.Bible => QvUIBlockObjectType.Bible,
        BlockTypeExt.Poison => QvUIBlockObjectType.Poison,
        BlockTypeExt.Charm => QvUIBlockObjectType.Charm,
        BlockTypeExt.Supplies => QvUIBlockObjectType.Supplies,
        BlockTypeExt.Witch => QvUIBlockObjectType.Witch,
        BlockTypeExt.Soldier => QvUIBlockObjectType.Soldier,
        BlockTypeExt.DevilArrow => QvUIBlockObjectType.DevilArrow,
        BlockTypeExt.Bag => QvUIBlockObjectType.Bag,
        BlockTypeExt.VenakaVertical => QvUIBlockObjectType.VenakaVertical,
        BlockTypeExt.VenakaHorizontal => QvUIBlockObjectType.VenakaHorizontal,
        _ when blockType is (>= BlockType.None and <= BlockType.FallBlockStart) or BlockType.FallBlockEnd => QvUIBlockObjectType.None,
        _ => QvUIBlockObjectType.Normal,
    };

    public static QvUIBlockObjectType ConvertToBlockObjectType(BlockCoveredType coveredType) => coveredType switch
    {
        BlockCoveredType.SpiderWeb => QvUIBlockObjectType.SpiderWeb,
        BlockCoveredType.Chain => QvUIBlockObjectType.Chain,
        BlockCoveredType.ChainUnbroken => QvUIBlockObjectType.ChainUnbroken,
        _ => QvUIBlockObjectType.None,
    };

    public static bool IsCoveredType(QvUIBlockObjectType objectType) => objectType is > QvUIBlockObjectType.PropStart and < QvUIBlockObjectType.PropEnd;

    /// <summary>What a block of this kind plays when it acts.</summary>
    public static QvUIBlockAnimationState ConvertBlockAnimationState(BlockTypeExt typeExt) => typeExt switch
    {
        BlockTypeExt.Special_Cannon or BlockTypeExt.EnemyCanon or BlockTypeExt.RotatingCanon or BlockTypeExt.Special_OldCannon => QvUIBlockAnimationState.CannonShoot,
        BlockTypeExt.Special_Gatling or BlockTypeExt.Special_EnhancedGatling or BlockTypeExt.Special_SnowGatling => QvUIBlockAnimationState.GattlingShoot,
        BlockTypeExt.Witch or BlockTypeExt.Soldier => QvUIBlockAnimationState.Execute,
        _ => QvUIBlockAnimationState.None,
    };
}
