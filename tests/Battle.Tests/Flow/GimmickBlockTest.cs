using Game.Battle.Effects;
using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Services;
using QvApiModels.Hero;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvEngine;
using QvMetaTable.Defines;

namespace Battle.Tests.Flow;

/// <summary>What gimmick blocks do to the fighters by the game's own tables.</summary>
public sealed class GimmickBlockTest(PackagedTables tables) : PackageTest, IClassFixture<PackagedTables>
{
    private static readonly QVCoordinate Cell = new(3, 3);

    private readonly HeadlessPuzzle _puzzle = new();
    private Arena _battle = null!;

    [Theory]
    [InlineData(BlockTypeExt.ColorBerry, 3, "heroes healed")]
    [InlineData(BlockTypeExt.ColorBerry, 0, "heroes hurt")]
    [InlineData(BlockTypeExt.ColorBomb, 0, "heroes hurt")]
    [InlineData(BlockTypeExt.ColorBomb, 2, "")]
    [InlineData(BlockTypeExt.Charm, 0, "heroes changed")]
    [InlineData(BlockTypeExt.Pumpkin, 0, "heroes changed")]
    [InlineData(BlockTypeExt.SongPyeon, 0, "heroes charged")]
    [InlineData(BlockTypeExt.Egg, 0, "heroes healed")]
    [InlineData(BlockTypeExt.Poison, 0, "enemies hurt, enemies changed")]
    [InlineData(BlockTypeExt.Normal, 0, "")]
    public void A_gimmick_acts_when_it_goes(BlockTypeExt extType, int turns, string expected)
    {
        Begin(new SkillBlock(BlockType.Red, extType) { Value01 = turns });
        if (extType != BlockTypeExt.Normal) _puzzle.Process_DestroySameExtBlocksAll([extType], Cell, 0, 0);
        Step(60);
        Assert.Equal(expected, Describe());
    }

    [Theory]
    [InlineData(BlockTypeExt.Bible, 0, "enemies hurt")]
    [InlineData(BlockTypeExt.Magicbook, 0, "heroes hurt")]
    [InlineData(BlockTypeExt.EnemyCanon, 0, "heroes hurt")]
    [InlineData(BlockTypeExt.RotatingCanon, 0, "enemies hurt")]
    [InlineData(BlockTypeExt.RotatingCanon, 1, "")]
    [InlineData(BlockTypeExt.RotatingCanon, 6, "heroes hurt")]
    public void A_gimmick_acts_in_its_turn(BlockTypeExt extType, int direction, string expected)
    {
        Begin(new SkillBlock(BlockType.Gimmick, extType) { Value01 = 3, Value02 = direction });
        Assert.True(_puzzle.ForceTurnExecuteBlockByID(_puzzle.Board.GetBlock(Cell)!.GetID(), 0));
        Step(60);
        Assert.Equal(expected, Describe());
    }

    [Fact]
    public void Each_book_bites_once_a_turn()
    {
        const long Bite = 500;
        var (book, second) = (new SkillBlock(BlockType.Gimmick, BlockTypeExt.Magicbook), new QVCoordinate(1, 2));
        Begin(book);
        _puzzle.ChangeBlockAt(second, book, new SkillSource());
        Step(5);
        long before = Health();
        foreach (var cell in new[] { Cell, second }) Assert.True(_puzzle.ForceTurnExecuteBlockByID(_puzzle.Board.GetBlock(cell)!.GetID(), 0));
        Step(60);
        Assert.Equal(2 * Bite, before - Health());

        long Health() => _battle.TeamManager.GetUnits(TeamType.Card).Sum(static hero => hero.CurrentHp);
    }

    /// <summary>Otherwise the player would be punished for it.</summary>
    /// <param name="factor">How many blocks it is worth.</param>
    /// <param name="others">How many blocks strike beside it.</param>
    [Theory]
    [InlineData(ConstantKeys.ConstFactorGimmickBlockHorizontalDmg, 0)]
    [InlineData(ConstantKeys.ConstFactorGimmickBlockVerticalDmg, 0)]
    [InlineData(ConstantKeys.ConstFactorGimmickBlockMissileDmg, 4)]
    [InlineData(ConstantKeys.ConstFactorGimmickBlockBigDmg, 0)]
    public void A_special_block_is_worth_more_than_a_match_of_three(string factor, int others) =>
        Assert.True(tables.Manager.ConstantRepository.GetFloat(factor) + others > 3);

    private void Begin(SkillBlock gimmick)
    {
        _battle = new GameObject("Battle").Add<Arena>();
        _battle.Setting = new BattleSetting(tables.Manager, new EventManager(), _puzzle, new BattleShow())
        {
            GetUnitStat = static (_, type) => type is StatType.CriChance or StatType.Dodge ? 0 : 10_000,
            Dice = new Random(1),
            Seed = 7,
            IsOffline = true,
        };
        var heroes = tables.Manager.UnitRepository.GetValues().GroupBy(static hero => hero.ColorType).Take(5);
        _battle.Begin([
            .. heroes.Select(static (color, i) => new HeroInventoryUnitWithCostume { Id = i + 1, UnitMetaId = color.First().Id, Level = 1, SkillLevels = [1] }),
        ]);
        Step(60);
        foreach (var hero in _battle.TeamManager.GetUnits(TeamType.Card)) hero.AddHp(-5000, forceDmg: true, out _, out _);
        _puzzle.ChangeBlockAt(Cell, gimmick, new SkillSource());
        Step(5);
    }

    private string Describe()
    {
        Assert.Empty(Errors);
        List<string> seen = [];
        foreach (var (team, name) in new[] { (TeamType.Card, "heroes"), (TeamType.Field, "enemies") })
        {
            var units = _battle.TeamManager.GetUnits(team);
            if (Has(LogValue.TakeSkillDmg)) seen.Add(name + " hurt");
            if (Has(LogValue.TakeHpRecovery)) seen.Add(name + " healed");
            if (Array.Exists(units, static unit => unit.CurrentMp > 0)) seen.Add(name + " charged");
            if (Array.Exists(units, static unit => unit.IngStatusEffects.Count > 0)) seen.Add(name + " changed");

            bool Has(LogValue type) => Array.Exists(units, unit => _battle.BattleLog.Get(ExtractType.Total, unit.UId, type) > 0);
        }

        return string.Join(", ", seen);
    }
}
