using Game.Battle.Skills;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Units;
using QvCore.Puzzle.Common;
using QvMetaTable.Custom;

namespace Battle.Tests.Fights;

/// <summary>Bosses that rise again, and the weak point of a guild's raid.</summary>
public sealed class RaidBossTests(SmallTables tables) : IClassFixture<SmallTables>
{
    private readonly Fight _fight = new(tables.Manager);

    /// <summary>The weak point is in the first column. Ten hits there paralyse the boss.</summary>
    [Theory]
    [InlineData(BlockTypeExt.Normal, BlockCategory.Normal, 0, 10)]
    [InlineData(BlockTypeExt.Normal, BlockCategory.Normal, 1, 0)]
    [InlineData(BlockTypeExt.Missile, BlockCategory.Missile, 5, 10)]
    [InlineData(BlockTypeExt.None, BlockCategory.Line2x2, 0, 3)]
    [InlineData(BlockTypeExt.Vertical, BlockCategory.Normal, 0, 1)]
    [InlineData(BlockTypeExt.Horizontal, BlockCategory.Normal, 0, 0)]
    public void Enough_hits_paralyse(BlockTypeExt ext, BlockCategory category, int x, int needed)
    {
        var boss = BringBoss();
        boss.ChangeWeakPt();
        int hits = 0;
        while (hits < 20 && !boss.HasFunction<FunctionParalyze>())
        {
            boss.BlockHit(new BlockAttack(BlockType.Red, ext, category, EBlockDestroyReason.NormalMatch, x, []));
            hits++;
        }

        Assert.Equal(needed == 0 ? 20 : needed, hits);
        _fight.Run(boss.EndTurn());
        Assert.False(boss.HasFunction<FunctionParalyze>());
    }

    [Fact]
    public void Blocks_strike_harder_where_the_boss_is_weak()
    {
        var boss = BringBoss();
        boss.ChangeWeakPt();
        var attack = new BlockAttack(BlockType.Red, BlockTypeExt.Normal, BlockCategory.Normal, EBlockDestroyReason.NormalMatch, 1, [_fight.Hero]);
        foreach (int column in (int[])[1, 0])
        {
            foreach (var hit in Hit.CreateBlockHit(attack with { X = column }, 1000, 0, 0, [boss], manaCharge: true, comboCnt: 0)) hit.ApplyFunction();
        }

        // 60, and twice as much where it is weak, which gives it no mana.
        Assert.Equal((5000 - 180, 10), (boss.CurrentHp, boss.CurrentMp));
    }

    [Fact]
    public void The_weak_point_moves_every_third_turn()
    {
        var boss = BringBoss();
        List<int?> columns = [];
        for (int i = 0; i < 7; i++)
        {
            _fight.PlayTurn();
            columns.Add(boss.WeakColumn);
        }

        Assert.Equal([0, 0, 0, 1, 1, 1, 2], columns);
    }

    /// <summary>The chain has two levels of the first monster and one of the second.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_boss_rises_until_it_is_the_last(bool ofGuild)
    {
        RaidBoss boss = ofGuild ? BringBoss() : Bring<AdventRaidBoss>(new AdventBossAwayData(1, 1, 2, 1, 5000, 9000));
        List<string> shapes = [];
        for (int i = 0; i < 4; i++)
        {
            _fight.Use("DamageNormal", null, -100_000);
            Assert.True(boss.IsDead);
            _fight.Run(boss.TryPhaseUp());
            shapes.Add($"{boss.MetaId} {boss.Level} {boss.CurrentHp}");
        }

        Assert.Equal(["1 2 2000", "2 1 1000", "2 1 0", "2 1 0"], shapes);
    }

    [Fact]
    public void Another_shape_does_not_shake_off_the_paralysis()
    {
        var boss = BringBoss();
        boss.ChangeWeakPt();
        boss.BlockHit(new BlockAttack(BlockType.Red, BlockTypeExt.Vertical, BlockCategory.Normal, EBlockDestroyReason.NormalMatch, 0, []));
        while (boss.MetaId == 1)
        {
            boss.SetHp(0);
            _fight.Run(boss.TryPhaseUp());
        }

        Assert.True(boss.HasFunction<FunctionParalyze>());
        _fight.Run(boss.EndTurn());
        Assert.False(boss.HasFunction<FunctionParalyze>());
    }

    private FieldRaidBoss BringBoss() => Bring<FieldRaidBoss>(new RaidBossAwayData(1, 1, 2, 1, 5000, 9000));

    private T Bring<T>(AwayData data) where T : RaidBoss
    {
        _fight.TeamManager.AddTeam(new FieldRaidBossTeam(_fight));
        _fight.SetWave(1, [data]);
        return (T)_fight.Enemy;
    }
}
