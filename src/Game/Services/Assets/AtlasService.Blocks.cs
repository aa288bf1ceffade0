/*
 * Finds the sprites of puzzle blocks and of the marks on them, by names that come from the two
 * symbol tables or from BlockSpriteNames. Each lookup here ends in GetIngameItemBlockSprite, so
 * the result is null until LoadIngameItemBlockAtlas has loaded that kind, and null again once its
 * last user has unloaded it.
 */
using QvCore.Puzzle.Common;
using QvEngine.Drawing;

namespace Game.Services.Assets;

/// <summary>What lies on the puzzle board.</summary>
public sealed partial class AtlasService
{
    private static readonly ColorNames LargeSymbols = new("itemblock_li_attribute_{0}");
    private static readonly ColorNames MediumSymbols = new("itemblock_mi_attribute_{0}");

    public Sprite? GetIngameItemBlockSprite(string name) => Get(AtlasType.IngameItemBlock, name);

    public Sprite? GetSprItemBlock(string name) => GetIngameItemBlockSprite(name);

    public Sprite? GetIngameBlockSymbolLi(BlockType blockType) => GetSprItemBlock(LargeSymbols[blockType]);

    /// <summary>
    /// The overload for a ColorType builds a name with the same prefix, but throws for a colour
    /// outside Red to Purple.
    /// </summary>
    public Sprite? GetIngameBlockSymbolMi(BlockType blockType) => GetSprItemBlock(MediumSymbols[blockType]);

    public Sprite? GetIngameBlockIcon(BlockType blockType, BlockTypeExt typeExt, int value) =>
        GetSprItemBlock(BlockSpriteNames.GetBlockIconName(blockType, typeExt, value));

    public Sprite? GetIngameGimmickBlockIcon(BlockTypeExt typeExt, int value, BlockDamagedByAroundType dmgType) =>
        GetSprItemBlock(BlockSpriteNames.GetGimmickBlockIconName(typeExt, value, dmgType));

    public Sprite? GetBlockPropertyIcon(BlockCoveredType cover, int value) => GetSprItemBlock(BlockSpriteNames.GetPropertyHPSpriteName(cover, value));
}
