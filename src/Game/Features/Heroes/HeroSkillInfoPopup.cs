using Game.Services.Texts;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>One of the hero's skills at a time, with what each of its levels does.</summary>
public sealed class HeroSkillInfoPopup : Popup<HeroSkillInfoContent>
{
    private const int MaxSkillLevel = 9;

    [Bind] private Text _txtTitle;
    [Bind] private HeroDetailReinforceSkillIcon[] _skillIcons = [];
    [Bind] private ToggleGroup _tabs;
    [Bind] private Toggle _btnAttack;
    [Bind] private Toggle _btnDefence;
    [Bind] private Text _txtName;
    [Bind] private Text _txtLevel;
    [Bind] private Text _txtType;
    [Bind] private Text _txtDesc;
    [Bind] private ScrollView _scroll;
    [Bind] private HeroSkillInfoReinforceDesc _levelRow;

    private readonly List<HeroSkillInfoReinforceDesc> _levels = [];
    private int _position;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _txtTitle.Value = _content.HeroName;
        for (int i = 0; i < _skillIcons.Length; i++)
            _skillIcons[i].UpdateView(
                _content.SkillInfoDatas[i] is { } skill ? new HeroDetailContent.SkillData(skill.Attack.IconName, skill.Level, MaxSkillLevel, false) : null,
                MaxSkillLevel);
        ShowSkill(0);
    }

    protected override void OnCreated()
    {
        _levels.Add(_levelRow);
        while (_levels.Count < MaxSkillLevel) _levels.Add(_levelRow.Copy(_levelRow.GameObject.Parent!));
    }

    protected override void OnStarted()
    {
        _tabs.Changed += ShowSide;
        for (int i = 0; i < _skillIcons.Length; i++)
        {
            int position = i;
            _skillIcons[i].ClickEvent = () => ShowSkill(position);
        }
    }

    private void ShowSkill(int position)
    {
        if (_content.SkillInfoDatas[position] is not { } skill) return;
        _position = position;
        for (int i = 0; i < _skillIcons.Length; i++) _skillIcons[i].SetSelect(i == position);
        _btnDefence.GameObject.SetActive(skill.Defence != null);
        _btnAttack.Text = LocalText.GetString(skill.Attack.TabName);
        _tabs.SelectQuietly(0);
        ShowSide(0);
    }

    private void ShowSide(int side)
    {
        var skill = _content.SkillInfoDatas[_position]!;
        var shown = side == 1 && skill.Defence != null ? skill.Defence : skill.Attack;
        _txtName.Value = LocalText.GetString(shown.StrName);
        _txtDesc.Value = shown.Desc;
        _txtType.Value = LocalText.GetString(skill.SkillType);
        _txtLevel.Value = skill.Level > 0 ? LocalText.GetStringFormat("Unit_Skill_Title_Skill_Up_Info", skill.Level, MaxSkillLevel) : "";
        for (int i = 0; i < _levels.Count; i++)
        {
            _levels[i].GameObject.SetActive(skill.Level > 0 && i < shown.Levels.Length);
            if (i < shown.Levels.Length) _levels[i].UpdateView(i + 1, shown.Levels[i], i + 1 == skill.Level);
        }

        _scroll.Offset = default;
    }
}
