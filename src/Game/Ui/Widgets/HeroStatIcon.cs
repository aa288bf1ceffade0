/*
 * Shows the icon for a stat, whichever of three enums names it, and passes taps on its optional
 * button to ClickEvent.
 */
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Ui.Widgets;

/// <summary>The sign of a stat.</summary>
public sealed class HeroStatIcon : ContentViewBase
{
    [Bind] private Image _imgIcon;
    [Bind] private Button? _btn;

    [NotInLayout]
    public Action? ClickEvent { get; set; }

    public void SetData(StatType stat, bool isCircle) => _imgIcon.Sprite = AtlasService.GetStatIcon(stat, isCircle);

    public void SetData(EquipmentStat stat, bool isCircle) => _imgIcon.Sprite = AtlasService.GetStatIcon(stat, isCircle);

    /// <summary>
    /// Goes through StatType, so both enums share one icon lookup.
    /// </summary>
    public void SetData(MainGlobalBuffStatType stat, bool isCircle) => SetData(GlobalEnum.ConvertTo<MainGlobalBuffStatType, StatType>(stat), isCircle);

    protected override void OnStarted()
    {
        // ClickEvent is read at each tap, so it may be set or replaced after the start.
        if (_btn != null) _btn.Clicked += () => ClickEvent?.Invoke();
    }
}
