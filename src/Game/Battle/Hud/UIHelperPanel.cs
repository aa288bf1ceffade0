using System.Numerics;
using Game.Battle.Flow;
using Game.Data;
using Game.MetaTable;
using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>The helper beside the troop: his gauge, which turns into blocks, and a key for each of his boosts.</summary>
public sealed class UIHelperPanel : UIHelperUnit
{
    private const string GaugeText = "<color=#FFFF77>{0} <size=30>{1}</size>/{2}</color>";
    private const float TipWidth = 420;

    [Bind] private UIBonusGaugeView _uiBonusGaugeView;
    [Bind] private Image _imgHelper;
    [Bind] private HelperBonusBlock _bonusBlock;
    [Bind] private IngameHelperBattleBoost[] _boosts;

    private UISelectBoost? _selectBoost;

    private static GameService Game => GameService.Instance;

    private static MetaTableManager Tables => Game.MetaTableManager;

    public override void Initialize(HelperDataManager.Helper helper)
    {
        _imgHelper.Sprite = Game.AtlasService.GetHelperIcon(helper.MetaData?.ResourceId ?? 0);
        _bonusBlock.UpdateView(helper.BonusBlock, isAcquired: true);
        for (int i = 0; i < _boosts.Length; i++) _boosts[i].Set(i, helper.Boosts.ElementAtOrDefault(i));
    }

    /// <summary>The key of a boost. Null when there is none, or it is used up.</summary>
    public Transform? FindBoost(int slot) => slot >= 0 && slot < _boosts.Length && _boosts[slot].CanUse ? _boosts[slot].Transform : null;

    public override void UpdateProgressbarValue(float pct) => _uiBonusGaugeView.UpdateProgressbarValue(pct);

    public override void UpdateBoostCount(int slot, int count) => _boosts[slot].UpdateCount(count);

    public override Vector2 GetPositionOfMaking() => _uiBonusGaugeView.GetPositionOfMaking();

    public override void OnClickBoost(int slot)
    {
        var boost = Tables.BoostCustomRepository.Get(_boosts[slot].MetaId);
        var function = boost.Functions[0];
        int count = IngameStageManager.Instance.ShowFunctionTarget(UseFunctionCategory.Boost, boost.Data.Id, function, slot);
        if (_selectBoost == null)
        {
            var canvases = GameObject.GetInParents<UICanvas>()!;
            _selectBoost = LayoutLibrary.Load("UI/Ingame/UISelectBoost").Create<UISelectBoost>(canvases[CanvasLayer.Tooltip].GameObject);

            // The marks of those who can be chosen lie over it.
            _selectBoost.GameObject.MoveToBack();
        }

        _selectBoost.Set(boost.Data.Id, function.Data.FunctionTarget, count);
        Game.EventManager.FireEvent(HudEvents.ShowFunctionTarget, slot);
    }

    public override void ShowBonusGauge(float gauge, int needed)
    {
        string text = string.Format(System.Globalization.CultureInfo.InvariantCulture, GaugeText, LocalText.GetString("Ingame_Guide_Bonus_Block_Info"), (int)gauge, needed);
        Game.TooltipManager.ShowNameTitleBodyTooltip("", "", text, TooltipPivotType.Down, TextAlign.Center, TipWidth);
        Game.TooltipManager.SetPosition(_uiBonusGaugeView.Transform.Position);
    }

    public override bool OnClick_Escape()
    {
        if (_selectBoost == null) return false;
        Game.EventManager.FireEvent(HudEvents.CloseSelectBoost, 0);
        return true;
    }

    protected override void OnCreated()
    {
        foreach (string end in Ends) Game.EventManager.AddEvent(EventClassType.InGame, end, CloseSelection);
    }

    protected override void OnDestroyed()
    {
        foreach (string end in Ends) Game.EventManager.RemoveEvent(end, CloseSelection);
    }

    private static readonly string[] Ends = [HudEvents.SelectUseTarget, HudEvents.CloseCover, HudEvents.CloseSelectBoost];

    private void CloseSelection(string text, long first, long second, float third, float fourth)
    {
        if (_selectBoost != null) _selectBoost.GameObject.Destroy();
        _selectBoost = null;
    }

    [Bind]
    private void OnButton_ShowTooltip() => Game.EventManager.FireEvent(HudEvents.ShowBoostTooltip, 0);
}
