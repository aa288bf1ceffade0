using Battle.Tests.Fights;
using Game.Battle.Effects;
using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Services;
using QvApiModels.Hero;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvMetaTable.Defines;

namespace Battle.Tests.Flow;

/// <summary>Skills that play with the board, each used in the first turn of a battle.</summary>
public sealed class BoardSkillTest(SmallTables tables) : PackageTest, IClassFixture<SmallTables>
{
    private const int MaxFrames = 5000;

    private readonly HeadlessPuzzle _puzzle = new();
    private readonly List<BlockTypeExt> _shots = [];
    private BattleShow _show = new();
    private Arena _battle = null!;

    private UnitBase Hero => _battle.TeamManager.GetUnits(TeamType.Card)[0];

    [Theory]
    [InlineData(FunctionType.PuzzleAddMissileBlockAndDestroy, BlockTypeExt.Missile, 3, 0, 3)]
    [InlineData(FunctionType.PuzzleAddMissileBlockAndDestroy, BlockTypeExt.Missile, 2.5f, 0, 2)]
    [InlineData(FunctionType.PuzzleVenakaVerticalHorizontalBlock, BlockTypeExt.VenakaVertical, 0.8f, 0.8f, 2)]
    [InlineData(FunctionType.PuzzleDevilArrowBlock, BlockTypeExt.DevilArrow, 0.2f, 0, 8)]
    [InlineData(FunctionType.PuzzleAddBlockReinforceAndDestroy, BlockTypeExt.Reinforced, 0.2f, 7, 7)]
    [InlineData(FunctionType.PuzzleBlockReinforceAndAutoMatch, BlockTypeExt.Normal, 0.2f, 3, 6)]
    [InlineData(FunctionType.PuzzleChangeRandomBlockColor, BlockTypeExt.Normal, 0, 0, 3)]
    public void A_skill_rewrites_the_board_and_leaves_the_player_his_move(FunctionType skill, BlockTypeExt extType, float first, float second, int gone)
    {
        int destroyed = 0;
        Begin(skill, first, second);
        _puzzle.MessageDelivery.RegistReceiver<QVMsgBlockDestroyInfoList>(
            message => destroyed += message.BlockDestroyInfos.Count(info => info.BlockExtType == extType));
        UseSkill();
        Assert.True(destroyed >= gone, $"{destroyed} blocks have gone.");
        Assert.Equal((1, 0), (_puzzle.CurrTurn, _battle.Steps.Count));
        PlayTurn();
        Assert.Equal(2, _puzzle.CurrTurn);
    }

    /// <summary>Guns fire at once and four times more, which is when they go. Witches and soldiers stay until they are matched.</summary>
    [Theory]
    [InlineData(FunctionType.PuzzleSplashDamageNormalPct, BlockTypeExt.Special_Cannon, 1)]
    [InlineData(FunctionType.PuzzleDamageNormalPct, BlockTypeExt.Special_OldCannon, 1)]
    [InlineData(FunctionType.PuzzleGatlingGun, BlockTypeExt.Special_Gatling, 1)]
    [InlineData(FunctionType.PuzzleEnhancedGatlingGun, BlockTypeExt.Special_EnhancedGatling, 1)]
    [InlineData(FunctionType.PuzzlePurpleWitchBlock, BlockTypeExt.Witch, 2)]
    [InlineData(FunctionType.PuzzleSoldierBlock, BlockTypeExt.Soldier, 2)]
    public void Installed_blocks_fire_for_their_hero(FunctionType skill, BlockTypeExt extType, int blocks)
    {
        bool isGun = blocks == 1;
        Begin(skill, isGun ? -1 : blocks, -1);
        UseSkill();
        Assert.Equal(Enumerable.Repeat(extType, blocks), _shots);
        long damage = GetSkillDamage();
        Assert.True(damage > 0);
        Assert.Equal(blocks, _puzzle.Board.GetBlockTypeExtCount(extType));
        if (!isGun) return;
        for (int turn = 1; turn <= 5; turn++) PlayTurn();
        Assert.InRange(_shots.Count, 2, 5);
        Assert.True(GetSkillDamage() > damage);
        Assert.Equal(0, _puzzle.Board.GetBlockTypeExtCount(extType));
    }

    /// <summary>Only one enemy stands on the field, over some of the columns.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_gun_hits_who_stands_above_it(bool isThrough)
    {
        Begin(FunctionType.PuzzleGatlingGun, -1, -1);
        int[] targets = [.. Enumerable.Range(0, _puzzle.BoardSizeX).Select(x => _battle.GetGunTargets(x, isThrough).Count)];
        Assert.Equal([0, 1], targets.Distinct().Order());
    }

    /// <summary>Others have painted over the glims that these heroes need.</summary>
    [Theory]
    [InlineData(FunctionType.PuzzlePurpleWitchBlock)]
    [InlineData(FunctionType.PuzzleSoldierBlock)]
    public void A_skill_without_a_block_to_change_costs_nothing(FunctionType skill)
    {
        Begin(skill, 2, -1);
        foreach (var block in _puzzle.Board.BlockList)
        {
            if (block.GetBlockType() == BlockType.Purple) block.SetBlockType(BlockType.Red);
        }

        Hero.AddMp(Hero.MaxMp, out _);
        Hero.UseSkill(ActiveSkillType.Mana);
        Assert.Equal((true, false), (Hero.IsFullMp, _battle.PuzzleProcessing));
    }

    [Fact]
    public void Skills_used_together_play_one_after_the_other()
    {
        int shotsBeforeNext = 0;
        _show = new SlowSkills { Drawing = () => shotsBeforeNext = _shots.Count };
        Begin(FunctionType.PuzzlePurpleWitchBlock, 2, -1, FunctionType.PuzzleChangeRandomBlockColor);
        UseSkill();
        Assert.Equal(2, shotsBeforeNext);
        PlayTurn();
        Assert.Equal(2, _puzzle.CurrTurn);
    }

    /// <summary>A frame that took long brings both at once.</summary>
    [Fact]
    public void A_swipe_right_before_a_skill_is_not_made()
    {
        _show = new SlowSkills();
        Begin(FunctionType.PuzzleAddMissileBlockAndDestroy, 3, 0);
        _puzzle.Swipe();
        UseSkill();
        Assert.Empty(_battle.Steps);
        _puzzle.Swipe();
        Step(1);
        Assert.Single(_battle.Steps);
        StepUntilOpen();
        Assert.Equal(2, _puzzle.CurrTurn);
    }

    [Fact]
    public void A_battle_can_be_given_up_while_colours_are_drawn()
    {
        _show = new SlowSkills();
        Begin(FunctionType.PuzzleChangeRandomBlockColor, 0, 0);
        Hero.AddMp(Hero.MaxMp, out _);
        Hero.UseSkill(ActiveSkillType.Mana);
        Step(SlowSkills.Frames * 3 / 2);
        _battle.GiveUp();
        Step(SlowSkills.Frames);
        Assert.Empty(Errors);
    }

    private void Begin(FunctionType skill, float first, float second, params FunctionType[] others)
    {
        _battle = new GameObject("Battle").Add<Arena>();
        _battle.Setting = new BattleSetting(tables.Manager, new EventManager(), _puzzle, _show)
        {
            GetUnitStat = static (_, type) => type is StatType.CriChance or StatType.Dodge ? 0 : 1000,
            Dice = new Random(1),
            Seed = 7,
            IsOffline = true,
        };
        _puzzle.MessageDelivery.RegistReceiver<QVMsgBlockExecute>(shot => _shots.Add(shot.BlockTypeExt));
        _battle.Begin([
            .. others.Prepend(skill).Select(static (type, i) =>
                new HeroInventoryUnitWithCostume { Id = i + 1, UnitMetaId = SmallTables.PuzzleHero + (int)type, Level = 1, SkillLevels = [1, 1, 1] }),
        ]);
        foreach (var hero in _battle.TeamManager.GetUnits(TeamType.Card))
        {
            hero.ActiveSkill!.Functions[0].SetValue(0, first);
            hero.ActiveSkill.Functions[0].SetValue(1, second);
        }

        StepUntilOpen();
    }

    private void UseSkill()
    {
        foreach (var hero in _battle.TeamManager.GetUnits(TeamType.Card))
        {
            hero.AddMp(hero.MaxMp, out _);
            hero.UseSkill(ActiveSkillType.Mana);
        }

        Assert.True(_battle.PuzzleProcessing);
        StepUntilOpen();
    }

    private void PlayTurn()
    {
        Assert.True(_puzzle.TryMove());
        Step(1);
        StepUntilOpen();
    }

    private void StepUntilOpen()
    {
        int frames = 0;
        while (frames++ < MaxFrames && !(_battle.Touchable && _puzzle.IsInputOpen && !_battle.PuzzleProcessing)) Step(1);
        Assert.Empty(Errors);
        Assert.False(_battle.Ended);
        Assert.True(frames < MaxFrames, "The battle hangs.");
    }

    private long GetSkillDamage() => _battle.BattleLog.Get(ExtractType.Total, Hero.UId, LogValue.SkillDmg);
}
