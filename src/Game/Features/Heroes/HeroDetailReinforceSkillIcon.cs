using Game.Ui;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>One of the hero's skills, with its level and what lessons may make of it.</summary>
public sealed class HeroDetailReinforceSkillIcon : ContentViewBase
{
    private const float MarkSeconds = 0.2f;

    [Bind] private Button _btn;
    [Bind] private Image _imgIcon;
    [Bind] private GameObject _goSelect;
    [Bind] private Image _imgFill;
    [Bind] private GameObject _goUpFx;
    [Bind] private GameObject _goLock;
    [Bind] private CanvasGroup _groupUpMark;
    [Bind] private GameObject _goTxt;
    [Bind] private Text _txt;

    [NotInLayout]
    public Action? ClickEvent { get; set; }

    /// <summary>Without a skill the place is empty.</summary>
    /// <param name="skill">What the hero has learnt.</param>
    /// <param name="maxLevel">How far the next lesson can bring it.</param>
    public void UpdateView(HeroDetailContent.SkillData? skill, int maxLevel)
    {
        GameObject.SetActive(skill != null);
        if (skill == null) return;
        _imgIcon.Sprite = AtlasService.GetUISkillIcon(skill.IconName);
        _goLock.SetActive(skill.IsLock);
        _goTxt.SetActive(!skill.IsLock && skill.Level > 0);
        ShowLevel($"{skill.Level}", $"{maxLevel}");
        _groupUpMark.Alpha = 0;
    }

    /// <summary>What the lessons may make of the skill stands out.</summary>
    public void ShowPreview(HeroDetailContent.SkillData skill)
    {
        if (skill.Level == 0) return;
        _groupUpMark.FadeTo(skill.IsLevelUp ? 1 : 0, MarkSeconds);
        ShowLevel(Mark(skill.NewLevel, skill.IsLevelUp), Mark(skill.NewMaxLevel, skill.IsMaxLevelUp));

        static string Mark(int level, bool isNew) => isNew ? UIUtils.SetRichTextColor($"{level}", "#FFFF00") : $"{level}";
    }

    /// <summary>Above 0 the skill is being explained, and so much is left of the time for it.</summary>
    public void UpdateFill(float left)
    {
        _goSelect.SetActive(left > 0);
        _imgFill.FillAmount = left;
    }

    public void SetSelect(bool isSelected) => _goSelect.SetActive(isSelected);

    public void PlayUpFx()
    {
        _goUpFx.SetActive(false);
        _goUpFx.SetActive(true);
    }

    protected override void OnStarted() => _btn.Clicked += () => ClickEvent?.Invoke();

    protected override void OnHidden() => _goUpFx.SetActive(false);

    private void ShowLevel(string level, string maxLevel) => _txt.Value = $"{level}/{maxLevel}";
}
