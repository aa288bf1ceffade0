using Game.Board.Views;
using Game.Services.Assets;
using QvCore.Puzzle.Common;

namespace Game.Tests.Views;

public class SpriteNameTests : FreshEngine
{
    [Theory]
    [InlineData(BlockType.Red, BlockTypeExt.VenakaHorizontal, 0, "item_Red_s1")]
    [InlineData(BlockType.Blue, BlockTypeExt.VenakaVertical, 0, "item_Blue_s2")]
    [InlineData(BlockType.Yellow, BlockTypeExt.Stone, 0, "item_Yellow")]
    [InlineData(BlockType.Purple, BlockTypeExt.ColorBerry, 3, "itemblock_skyisland_fruit_purple1")] // the number counts up as it spoils
    [InlineData(BlockType.Purple, BlockTypeExt.ColorBerry, 1, "itemblock_skyisland_fruit_purple3")]
    [InlineData(BlockType.Gimmick, BlockTypeExt.Special_Cannon, 2, "item_Cannon2")]
    [InlineData(BlockType.Gimmick, BlockTypeExt.Special_Cannon, 7, "item_Cannon4")]
    [InlineData(BlockType.Gimmick, BlockTypeExt.Special_Gatling, 0, "item_GatlingGun4")]
    [InlineData(BlockType.Gimmick, BlockTypeExt.Box, 0, "itemblock_colorbox_yellow_1")]
    [InlineData(BlockType.Gimmick, BlockTypeExt.Box, 6, null)]
    [InlineData(BlockType.Gimmick, BlockTypeExt.Stone, -1, null)]
    [InlineData(BlockType.Empty, BlockTypeExt.Normal, 0, null)]
    public void A_block_has_the_sprite_of_its_kind(BlockType type, BlockTypeExt kind, int value, string? name) =>
        Assert.Equal(name, QvPuzzleUISpriteUtils.GetBlockIcon(type, kind, value, BlockDamagedByAroundType.ColorYellow)?.Name);

    [Fact]
    public void Every_name_that_the_code_can_build_is_painted()
    {
        var names = new SortedSet<string>(StringComparer.Ordinal);
        for (int value = -1; value <= 7; value++)
        {
            foreach (var cover in Enum.GetValues<BlockCoveredType>()) names.Add(BlockSpriteNames.GetPropertyHPSpriteName(cover, value));
            foreach (var kind in Enum.GetValues<BlockTypeExt>())
            {
                foreach (var type in Enum.GetValues<BlockType>()) names.Add(BlockSpriteNames.GetBlockIconName(type, kind, value));
                foreach (var hitBy in Enum.GetValues<BlockDamagedByAroundType>()) names.Add(BlockSpriteNames.GetGimmickBlockIconName(kind, value, hitBy));
            }
        }

        names.Remove("");
        Assert.True(names.Count >= 175);
        string[] unpainted = [.. names.Where(static name => QvPuzzleUISpriteUtils.GetSprItemBlock(name) is null)];
        Assert.Empty(unpainted);
        for (var color = BlockType.Red; color <= BlockType.Blue; color++)
        {
            Assert.NotNull(QvPuzzleUISpriteUtils.GetBlockFrame(color));
            Assert.NotNull(AtlasService.Instance.GetIngameBlockSymbolLi(color));
            Assert.NotNull(AtlasService.Instance.GetIngameBlockSymbolMi(color));
        }
    }
}
