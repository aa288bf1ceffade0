using Game.Battle.Effects;
using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Services;
using QvApiModels.Hero;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvMetaTable.Defines;

namespace Battle.Tests.Flow;

/// <summary>The helper in a battle.</summary>
public sealed class HelperTest : DataTest
{
    private readonly HeadlessPuzzle _puzzle = new();
    private readonly HelperView _view = new GameObject("Helper").Add<HelperView>();
    private Arena _battle = null!;

    [Fact]
    public void Combos_fill_the_gauge_and_a_full_one_brings_blocks()
    {
        int need = Begin();
        foreach (int combo in new[] { 1, 2, 3 }) _puzzle.MessageDelivery.Send(new QVMsgComboIncrease { MatchComboCount = combo });
        _puzzle.MessageDelivery.Send(new QVMsgComboIncrease { MatchComboCount = 3 });
        Step(2);
        Assert.Equal(40f / need, _view.Pct, 3);
        _puzzle.MessageDelivery.Send(new QVMsgComboIncrease { MatchComboCount = 3 + ((need * 5 / 2 / 10) - 4) });
        Step(2);
        Assert.Equal(1, _view.Pct);

        int made = 0;
        _puzzle.MessageDelivery.RegistReceiver<QVMsgEndMakeSpecialBlocks>(message => made += message.makeCount);
        Assert.True(_puzzle.TryMove());
        Step(100);
        Assert.True(made >= 2, $"{made} blocks");
        Assert.True(_puzzle.IsInputOpen);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Boosts_act_as_long_as_there_are_supplies()
    {
        Begin();
        var boosts = Managers.Helper.SelectedHelper!.Boosts;
        int uses = 0;
        for (int slot = 0; slot < boosts.Length; slot++)
        {
            for (int i = 0; i <= boosts[slot].Count; i++)
            {
                int asked = _view.Asked;
                _battle.EventManager.FireEvent(HudEvents.SelectBoost, slot);
                Assert.Equal(i < boosts[slot].Count, _view.Asked > asked);
                _battle.UseBoost(new SelectTargetContainer(UseFunctionCategory.Boost, boosts[slot].MetaData!.Id, 0, [slot]));
                Step(100);
            }

            uses += boosts[slot].Count;
            Assert.Equal(0, _view.Left[slot]);
        }

        Assert.True(uses > 0);
        Assert.Equal(uses, _view.Boosts);
        Assert.True(_battle.Touchable && _puzzle.IsInputOpen);
        Assert.Empty(Errors);
    }

    /// <returns>What a block costs.</returns>
    private int Begin()
    {
        var row = Tables.HelperRepository.GetValues()[0];
        Managers.Helper.SetHelper(new() { HelperId = row.Id, SupplyCounts = [2, 2, 2] });
        Managers.Helper.SetSelectedHelper(row.Id);
        _battle = new GameObject("Battle").Add<Arena>();
        _battle.Setting = new BattleSetting(Tables, new EventManager(), _puzzle, new HelperShow(_view))
        {
            GetUnitStat = static (_, type) => type is StatType.CriChance or StatType.Dodge ? 0 : 10_000,
            Helper = Managers.Helper.SelectedHelper,
            Dice = new Random(1),
            Seed = 7,
            IsOffline = true,
        };
        _battle.Begin([new HeroInventoryUnitWithCostume { Id = 1, UnitMetaId = Tables.UnitRepository.GetValues()[0].Id, Level = 1, SkillLevels = [1] }]);
        Step(60);
        return Managers.Helper.SelectedHelper!.BonusBlock!.NeedGaugeAmount;
    }

    private sealed class HelperShow(HelperView view) : BattleShow
    {
        public override UIHelperUnit CreateHelperView() => view;
    }

    /// <summary>Remembers what it was told.</summary>
    private sealed class HelperView : UIHelperUnit
    {
        public float Pct { get; private set; }

        public int Asked { get; private set; }

        public int Boosts { get; private set; }

        public Dictionary<int, int> Left { get; } = [];

        public override void UpdateProgressbarValue(float pct) => Pct = pct;

        public override void OnClickBoost(int slot) => Asked++;

        public override void UpdateBoostCount(int slot, int count)
        {
            Boosts++;
            Left[slot] = count;
        }
    }
}
