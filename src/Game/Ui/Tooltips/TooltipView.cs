using System.Numerics;
using Game.Services.Sounds;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Ui.Tooltips;

/// <summary>
/// The layer of the explaining panels. One is seen at a time, until the next press wherever it is. What the player reads about a unit
/// stays until it is closed.
/// </summary>
public sealed class TooltipView : Component
{
    /// <summary>What a press may meet without closing the tooltip.</summary>
    private const string KeepsOpen = "OutSide";

    [Bind] private Button _btnClose;
    [Bind] private NameTooltip _nameTooltip;
    [Bind] private NameTitleBodyTooltip _nameTitleBodyTooltip;
    [Bind] private BlockColorTooltip _blockColorTooltip;
    [Bind] private UnitInfoTooltip _unitInfoTooltip;
    [Bind] private StageEffectTooltip _stageEffectTooltip;

    private TooltipBase? _shown;
    private long _shownIn;

    public void ShowNameHeroStatTooltip(StatType statType) => Begin(_nameTooltip).ShowHeroStatTooltip(statType, InputState.Pointer);

    public void ShowName(string name, TooltipPivotType pivotType) => Begin(_nameTooltip).ShowString(name, pivotType);

    public void ShowNameTitleBody(string name, string title, string body, TooltipPivotType pivotType, TextAlign bodyAlign, float bodyMaxWidth) =>
        Begin(_nameTitleBodyTooltip).Show(name, title, body, pivotType, bodyAlign, bodyMaxWidth);

    public void ShowBlockColor(TooltipPivotType pivotType) => Begin(_blockColorTooltip).Show(pivotType);

    public void ShowUnitInfo(UnitDataBase unit, TooltipPivotType pivotType) => Begin(_unitInfoTooltip).Show(unit, pivotType);

    public void ShowStageEffectInfo(IReadOnlyList<int> ids, TooltipPivotType pivotType) => Begin(_stageEffectTooltip).Show(ids, pivotType);

    public void SetPosition(Vector2 position)
    {
        if (_shown != null) _shown.SetPosition(position);
    }

    public void SetLocalPosition(Vector2 position)
    {
        if (_shown != null) _shown.SetLocalPosition(position);
    }

    public void SetAnchoredPosition(Vector2 position)
    {
        if (_shown != null) _shown.SetAnchoredPosition(position);
    }

    public void Close()
    {
        if (_shown != null) _shown.Hide();
        _shown = null;
    }

    protected override void OnCreated() => GameObject.Tag = KeepsOpen;

    protected override void OnStarted() => _btnClose.Clicked += Close;

    protected override void OnShown() => InputState.KeyPressed += OnKey;

    protected override void OnHidden()
    {
        InputState.KeyPressed -= OnKey;
        Close();
    }

    protected override void OnFrame()
    {
        // The press that asked for the tooltip does not close it. The wheel moves away what it tells of.
        if (_shown == null || _shown == _unitInfoTooltip || Time.Frame == _shownIn) return;
        if (InputState.WheelTurned || (InputState.AnythingPressed && TouchDispatcher.Selected is not { Tag: KeepsOpen })) Close();
    }

    private T Begin<T>(T tooltip) where T : TooltipBase
    {
        Close();
        (_shown, _shownIn) = (tooltip, Time.Frame);
        SoundManager.PlayUISound(SoundManager.Btn.Tooltip);
        return tooltip;
    }

    /// <summary>The back key closes what lies on top, and nothing below it.</summary>
    private void OnKey(Key key)
    {
        if (key != Key.Back || _shown == null) return;
        Close();
        InputState.Take(key);
    }
}
