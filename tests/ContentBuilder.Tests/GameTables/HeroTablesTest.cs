using QvMetaTable;
using QvMetaTable.Defines;

namespace ContentBuilder.Tests.GameTables;

/// <summary>What is built for heroes has heroes who use it, and what is asked of them is within their reach.</summary>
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

    [Fact]
    public async Task Each_level_of_a_fate_can_be_reached()
    {
        var tables = await Load();

        Assert.Empty(
            from fate in tables.FateRepository.GetValues()
            let heroes = fate.HeroIds.Where(tied => tied.HeroId != 0).Select(tied => tables.UnitRepository.GetOrThrow(tied.HeroId)).ToArray()
            let promotions = heroes.Sum(hero => tables.HeroRepository.MaxPromoteCount((int)hero.BirthGrade))
            from level in tables.FateLvRepository.GetGroupDatas(fate.FateLvGroupNum)
            from condition in level.FateActivates
            let most = condition.FateActivateType == FateActivateType.FateHeroPromote ? promotions : heroes.Length
            where condition.FateActivateValue > most
            select $"Level {level.Id} asks for {condition.FateActivateType} {condition.FateActivateValue}, and {most} is the most.");
    }

    private async Task<MetaTableService> Load()
    {
        var tables = new MetaTableService(files);
        await tables.LoadAsync(0);
        return tables;
    }
}
