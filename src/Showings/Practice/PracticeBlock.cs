using Game.Board.Views;
using Game.Services.Assets;
using QvCore.Puzzle.Common;
using QvEngine.Drawing;

namespace Showings.Practice;

/// <summary>A kind of block that can be put on the practice board, as the hero who brings it would.</summary>
internal sealed record PracticeBlock(string Title, BlockTypeExt Kind, QvPuzzleChunkType Chunk = QvPuzzleChunkType.Normal)
{
    public static readonly PracticeBlock[] All =
    [
        new("Row", BlockTypeExt.Horizontal, QvPuzzleChunkType.Trickster),
        new("Column", BlockTypeExt.Vertical, QvPuzzleChunkType.CatPaw),
        new("Colour gem", BlockTypeExt.ColorGem, QvPuzzleChunkType.Stargazer),
        new("Missile", BlockTypeExt.Missile, QvPuzzleChunkType.Rocketeer),
        new("Sun row", BlockTypeExt.VenakaHorizontal, QvPuzzleChunkType.Venaka),
        new("Sun column", BlockTypeExt.VenakaVertical, QvPuzzleChunkType.Venaka_CT1),
        new("Bat arrow", BlockTypeExt.DevilArrow, QvPuzzleChunkType.Archer),
        new("Witch", BlockTypeExt.Witch, QvPuzzleChunkType.Witch) { Turns = 2 },
        new("Soldier", BlockTypeExt.Soldier, QvPuzzleChunkType.Marshal) { Turns = 2 },
        new("Cannon", BlockTypeExt.Special_Cannon, QvPuzzleChunkType.Cannoneer) { Turns = 4 },
        new("Mortar", BlockTypeExt.Special_OldCannon, QvPuzzleChunkType.Cannoneer) { Turns = 4 },
        new("Gatling", BlockTypeExt.Special_Gatling) { Turns = 4 },
        new("Snow gun", BlockTypeExt.Special_SnowGatling, QvPuzzleChunkType.SnowGunner) { Turns = 4 },
        new("Turret", BlockTypeExt.RotatingCanon),
        new("Their gun", BlockTypeExt.EnemyCanon) { Turns = 4 },
        new("Bomb", BlockTypeExt.ColorBomb) { Turns = 3 },
        new("Clown", BlockTypeExt.ColorClown) { Turns = 3 },
        new("Berry", BlockTypeExt.ColorBerry) { Turns = 3 },
        new("Book", BlockTypeExt.Magicbook),
        new("Butterfly", BlockTypeExt.ButterFly),
        new("Egg", BlockTypeExt.Egg),
        new("Rice cake", BlockTypeExt.SongPyeon),
        new("Pumpkin", BlockTypeExt.Pumpkin),
        new("Hymn", BlockTypeExt.Bible),
        new("Flask", BlockTypeExt.Poison),
        new("Charm", BlockTypeExt.Charm),
        new("Supplies", BlockTypeExt.Supplies),
        new("Bag", BlockTypeExt.Bag),
    ];

    /// <summary>How long it stays, if it counts turns.</summary>
    public int Turns { get; init; }

    public bool IsColored => BlockSpriteNames.GetGimmickBlockIconName(Kind, 1, BlockDamagedByAroundType.None).Length == 0;

    /// <summary>The guns share their pictures, so those are known by their barrels.</summary>
    public Sprite? Icon => Kind switch
    {
        BlockTypeExt.Special_Cannon => Sprites.Find("gun_cannon"),
        BlockTypeExt.Special_OldCannon => Sprites.Find("gun_mortar"),
        BlockTypeExt.Special_Gatling => Sprites.Find("gun_gatling"),
        BlockTypeExt.Special_SnowGatling => Sprites.Find("gun_gatling_snow"),
        BlockTypeExt.RotatingCanon => Sprites.Find("gun_turret"),
        BlockTypeExt.EnemyCanon => Sprites.Find("gun_enemy"),
        _ => QvPuzzleUISpriteUtils.GetBlockIcon(BlockType.Red + ((int)Kind % 5), Kind, Turns),
    };
}
