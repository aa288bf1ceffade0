using System.Globalization;
using Game.Battle.Units;
using Game.Services.Texts;
using Game.Ui;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvValues;

namespace Game.Battle.Results;

/// <summary>What one hero has done in a duel: two bars, which grow when another question is asked.</summary>
public sealed class IngameGuildDuelResultLogSlot : ContentViewBase
{
    private const float GrowSeconds = 0.2f;
    private const float Fallen = 0.5f;

    [Bind] private CanvasGroup _picture;
    [Bind] private Image _thumbnail;
    [Bind] private Text _level;
    [Bind] private ProgressBar _hp;
    [Bind] private ProgressBar _value1Bar;
    [Bind] private ProgressBar _value2Bar;
    [Bind] private Image _fill1;
    [Bind] private Image _fill2;

    public void Init(UnitBase unit)
    {
        _picture.Alpha = unit.IsHpZero ? Fallen : 1;
        _thumbnail.Sprite = AtlasService.GetUnitThumbnail(MetaTableManager.UnitRepository.Get(unit.MetaId)?.ResourceId ?? 0, ResourceType.Illust);
        _level.Value = LocalText.GetStringFormat("UI_Label_Tower_Enemy_Lv", unit.Level);
        _hp.Jump(unit.HpPct);
    }

    public void Set(Color color1, Color color2, long value1, long value2, long max)
    {
        (_fill1.Color, _fill2.Color) = (color1, color2);
        Grow(_value1Bar, value1, max);
        Grow(_value2Bar, value2, max);
    }

    private static void Grow(ProgressBar bar, long value, long max)
    {
        bar.FollowSeconds = GrowSeconds;
        bar.Jump(0);
        bar.Value = max > 0 ? (float)value / max : 0;
        bar.Text = value.ToString("N0", CultureInfo.InvariantCulture);
    }
}
