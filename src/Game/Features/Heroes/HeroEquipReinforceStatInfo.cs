using Game.Services;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Features.Heroes;

/// <summary>What a piece of equipment adds now, and what after the next step.</summary>
public sealed class HeroEquipReinforceStatInfo : ContentViewBase
{
    private const float FadeSeconds = 0.5f;

    [Bind] private ReinforceStat[] _stats = [];

    private Sequence? _fade;

    public void SetData(EquipReinforceStatBundle[] cur, EquipReinforceStatBundle[] next)
    {
        for (int i = 0; i < _stats.Length; i++) _stats[i].SetData(At(cur, i), At(next, i));

        static EquipReinforceStatBundle? At(EquipReinforceStatBundle[] stats, int index) => index < stats.Length ? stats[index] : null;
    }

    /// <summary>The values come one after the other.</summary>
    public void ShowAni()
    {
        _fade?.Kill();
        _fade = new Sequence();
        foreach (var stat in _stats)
        {
            stat.Alpha = 0;
            _fade.Append(stat.Fade(FadeSeconds));
        }
    }

    public void OnSkip()
    {
        _fade?.Kill();
        foreach (var stat in _stats) stat.Alpha = 1;
    }

    protected override void OnHidden() => OnSkip();

    /// <summary>One of the values. One that does not rise is only shown as it is.</summary>
    public sealed class ReinforceStat : ContentViewBase
    {
        [Bind] private CanvasGroup _group;
        [Bind] private Button _btn;
        [Bind] private HeroStatIcon _icon;
        [Bind] private Text _txtCur;
        [Bind] private GameObject _goArrow;
        [Bind] private Text _txtNext;

        private StatType _type;

        [NotInLayout]
        public float Alpha
        {
            set => _group.Alpha = value;
        }

        public Tween Fade(float seconds) => _group.FadeTo(1, seconds).SetEase(Ease.InQuad);

        public void SetData(EquipReinforceStatBundle? cur, EquipReinforceStatBundle? next)
        {
            if (cur is { Value: var now } && next is { Value: var then } && now >= then) next = null;
            GameObject.SetActive(cur != null || next != null);
            if ((cur ?? next) is not { } any) return;
            _type = Util.ConvertEquipmentStatToHeroStatType(any.StatType);
            _icon.SetData(_type, false);
            _txtCur.Value = cur?.GetStringValue() ?? "";
            _goArrow.SetActive(cur != null && next != null);
            _txtNext.Value = next?.GetStringValue() ?? "";
        }

        protected override void OnStarted() => _btn.Clicked += () => TooltipManager.ShowNameHeroStatTooltip(_type);
    }
}
