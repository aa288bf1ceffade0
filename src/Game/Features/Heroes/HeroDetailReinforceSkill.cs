using System.Globalization;
using Game.Data;
using Game.Services.Texts;
using Game.Ui.Rows.Heroes;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Features.Heroes;

/// <summary>The hero's skills, which explain themselves one after the other, and the lessons that raise them.</summary>
public sealed class HeroDetailReinforceSkill : HeroDetailObjectBase
{
    private const float ReadingSeconds = 3;
    private const float PreviewSeconds = 1;
    private const float DoneSeconds = 1.8f;

    [Bind] private HeroDetailReinforceSkillIcon[] _skillIcons = [];
    [Bind] private GameObject _goReinforceSkill;
    [Bind] private Text _txtReinforceSkill;
    [Bind] private UIDescriptionTooltip _skillDescription;
    [Bind] private Button _btnSkillInfo;
    [Bind] private GameObject _goView;
    [Bind] private GameObject _goNotice;
    [Bind] private Text _txtNotice;
    [Bind] private HeroUpConsumeListItem[] _items = [];
    [Bind] private Text _txtStep;
    [Bind] private Button _btnMinus;
    [Bind] private Button _btnPlus;
    [Bind] private Button _btnMax;
    [Bind] private Button _btnReinforceSkill;

    private List<ReinforceSkillData> _datas = [];
    private int _curStepIdx;
    private Tween? _reading;
    private DelayedCall? _preview;
    private DelayedCall? _resume;

    /// <summary>Every skill begins at level 1, which players count as well.</summary>
    private int SkillCount => HeroDataManager.GetHeroGradeSkillCount(_content.Row.Grade);

    public void Show(List<ReinforceSkillData> datas)
    {
        Show();
        UpdateView(datas);
        Explain(0, true);
    }

    /// <summary>Shows what the lessons have made of the skills.</summary>
    public void OnReinforceSkillDone(int[] origLvs, int[] newLvs)
    {
        UpdateView(_content.GetReinforceSkillItemInfo());
        for (int i = 0; i < Math.Min(origLvs.Length, newLvs.Length); i++)
            if (origLvs[i] != newLvs[i]) _skillIcons[i].PlayUpFx();
        _resume?.Cancel();
        _resume = CallLater(DoneSeconds, () => Explain(0, true));
    }

    protected override void OnStarted()
    {
        for (int i = 0; i < _skillIcons.Length; i++)
        {
            int index = i;
            _skillIcons[i].ClickEvent = () => Explain(index, false);
        }

        _btnSkillInfo.Clicked += () => _ = _content.OpenSkillInfoPopup();
        _btnMinus.Clicked += () => OnClick_ReinforceSkillStep(_curStepIdx - 1);
        _btnPlus.Clicked += () => OnClick_ReinforceSkillStep(_curStepIdx + 1);
        _btnMax.Clicked += () => OnClick_ReinforceSkillStep(_datas.Count - 1);
        _btnReinforceSkill.Clicked += () => DataManager.ContentUnlock.OpenContent(ContentsType.SkillUp, OnClick_ReinforceSkill);
    }

    protected override void OnHidden()
    {
        _reading?.Kill();
        _resume?.Cancel();
        StopPreview();
        base.OnHidden();
    }

    private void UpdateView(List<ReinforceSkillData> datas)
    {
        (_datas, _curStepIdx) = (datas, 0);
        StopPreview();
        bool canLearn = _content.IsAcquiredHero && !_content.IsReinforceSkillMaxLv;
        _goView.SetActive(canLearn);
        _goNotice.SetActive(!canLearn);
        _txtNotice.Value = LocalText.GetString(_content.IsReinforceSkillMaxLv ? "HeroInfo_SkillUp_MaxLevel_Text" : "HeroInfo_NotEarnHero");
        int total = _content.Row.SkillLv + SkillCount;
        _goReinforceSkill.SetActive(total > 0);
        _txtReinforceSkill.Value = total.ToString(CultureInfo.InvariantCulture);
        int maxLevel = _content.GetHeroGradeSkillUpMaxLv(1);
        for (int i = 0; i < _skillIcons.Length; i++) _skillIcons[i].UpdateView(_content.SkillDatas[i], maxLevel);
        if (canLearn) UpdateStep();
    }

    private void UpdateStep()
    {
        var step = _datas[_curStepIdx];
        _txtStep.Value = LocalText.GetStringFormat("HeroInfo_SkillUp_Step", step.NextStep + SkillCount);
        _btnMinus.LooksEnabled = _curStepIdx > 0;
        _btnPlus.LooksEnabled = _btnMax.LooksEnabled = _curStepIdx < _datas.Count - 1;
        _btnReinforceSkill.LooksEnabled = HeroUpConsumeListItem.Show(_items, step.ConsumeDatas) && !HeroDataManager.IsContentsLock(ContentsType.SkillUp);
    }

    /// <summary>Chooses how many lessons are taken at once, and shows which skills they may raise.</summary>
    private void OnClick_ReinforceSkillStep(int step)
    {
        if (step < 0 || step >= _datas.Count || step == _curStepIdx) return;
        _curStepIdx = step;
        UpdateStep();
        StopPreview();
        _content.SkillUpEffect(step + 1);
        ShowPreview();
        _preview = CallLater(PreviewSeconds, () =>
        {
            if (!_content.IsPossibleSkillUpRandomFx()) return;
            _content.UpdateRandomSkillUpLvCombination();
            ShowPreview();
        }, PreviewSeconds);
    }

    private void ShowPreview()
    {
        for (int i = 0; i < _skillIcons.Length; i++)
            if (_content.SkillDatas[i] is { } skill) _skillIcons[i].ShowPreview(skill);
    }

    private void StopPreview()
    {
        _preview?.Cancel();
        _preview = null;
    }

    private void OnClick_ReinforceSkill()
    {
        if (!_btnReinforceSkill.LooksEnabled)
        {
            HeroUpConsumeListItem.TellMissing(_items);
            return;
        }

        // From here on the skills tell what is, and no longer what might be.
        StopPreview();
        _content.OnReqReinforceSkill(_curStepIdx + 1);
    }

    /// <summary>Tells what a skill does.</summary>
    /// <param name="index">The next one that the hero has follows it.</param>
    /// <param name="goesOn">Whether the others follow. One that was tapped stays.</param>
    private void Explain(int index, bool goesOn)
    {
        while (_content.SkillDatas[index] == null) index = (index + 1) % _skillIcons.Length;
        var skill = _content.GetSkillDescriptionData(index)!;
        _skillDescription.Show(skill);
        _reading?.Kill();
        _resume?.Cancel();
        for (int i = 0; i < _skillIcons.Length; i++) _skillIcons[i].UpdateFill(i == index ? 1 : 0);
        if (!goesOn) return;
        float seconds = LocalText.SecondsToRead(skill.Desc, ReadingSeconds);
        _reading = this.Run(1, 0, seconds, _skillIcons[index].UpdateFill).OnComplete(() => Explain((index + 1) % _skillIcons.Length, true));
    }

    /// <param name="NextStep">How often the skills were raised then, all together.</param>
    /// <param name="ConsumeDatas">What it costs to get there.</param>
    public sealed record ReinforceSkillData(int NextStep, List<HeroUpConsumeListItem.HeroUpConsumeListItemData> ConsumeDatas);
}
