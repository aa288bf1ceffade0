using QvMetaTable;
using QvMetaTable.Defines;

namespace ContentBuilder.Tests.GameTables;

/// <summary>What is built for heroes has heroes who use it.</summary>
public sealed class HeroTablesTest(BuiltTables files) : IClassFixture<BuiltTables>
{
    [Fact]
    public async Task Each_skill_that_plays_with_the_board_belongs_to_a_hero()
    {
        var tables = await Load();
        FunctionType[] skills =
        [
            FunctionType.PuzzleSplashDamageNormalPct, FunctionType.PuzzleDamageNormalPct, FunctionType.PuzzleGatlingGun, FunctionType.PuzzleEnhancedGatlingGun,
            FunctionType.PuzzleAddMissileBlockAndDestroy, FunctionType.PuzzleChangeRandomBlockColor, FunctionType.PuzzleDevilArrowBlock, FunctionType.PuzzleAddBlockReinforceAndDestroy,
            FunctionType.PuzzleBlockReinforceAndAutoMatch, FunctionType.PuzzleVenakaVerticalHorizontalBlock, FunctionType.PuzzlePurpleWitchBlock, FunctionType.PuzzleSoldierBlock,
            FunctionType.HolyExplosion, FunctionType.BrawlerPassive,
        ];

        Assert.Empty(skills.Except(tables.SkillFunctionRepository.GetValues().Select(row => row.FunctionType)));
    }

    private async Task<MetaTableService> Load()
    {
        var tables = new MetaTableService(files);
        await tables.LoadAsync(0);
        return tables;
    }
}
