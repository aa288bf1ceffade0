/*
 * Lays out the content's data each time it opens: title, icon, name, tabs, skills and rewards.
 * Tabs appear only for two or more monsters, and a tap on one refills the skill list through the
 * content. The enter button closes the popup and lets the content lead on.
 */
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Advent.Fields;

/// <summary>A float, before one takes it on. Several riders stand behind tabs.</summary>
public sealed class AdventFieldInfoPopup : Popup<AdventFieldInfoContent>
{
    [Bind] private Text _txtTitle;
    [Bind] private Image _imgIcon;
    [Bind] private UIMonsterName _name;
    [Bind] private GameObject _goTabs;
    [Bind] private Toggle[] _tabs = [];
    [Bind] private UIMonsterName[] _tabNames = [];
    [Bind] private AdventInfoBossSkill _skill;
    [Bind] private ListView _rewards;
    [Bind] private Button _btnEnter;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        // Without data only the base's opening happens, and the fields below keep what they had.
        if (_content.Data is not { } data) return;
        _txtTitle.Value = LocalText.GetString(data.FieldData.StrFieldName);
        _btnEnter.Text = LocalText.GetStringFormat("Advent_Btn_Enter_Stage", _txtTitle.Value);
        var monsters = data.MonsterCustomDatas;
        _imgIcon.Sprite = monsters.Count == 0 ? null : AtlasService.GetMonsterIcon(monsters[0].Data);
        // Only a lone monster lends its own name. With none or several, the float's title stands
        // there without a monster.
        _name.SetData(monsters.Count == 1
            ? new UIMonsterName.NameData(monsters[0].Data, monsters[0].Data.StrName ?? "")
            : new UIMonsterName.NameData(null, data.FieldData.StrStageInfoTitle ?? ""));
        _goTabs.SetActive(monsters.Count > 1);
        // With 3 tabs and 2 monsters, tabs 0 and 1 are shown and 2 is hidden. `_tabNames` is read
        // with the same index, so it needs an entry for each tab in use.
        for (int i = 0; i < _tabs.Length; i++)
        {
            _tabs[i].GameObject.SetActive(i < monsters.Count);
            if (i < monsters.Count) _tabNames[i].SetData(new UIMonsterName.NameData(monsters[i].Data, monsters[i].Data.StrName ?? ""));
            _tabs[i].SetQuietly(i == 0);
        }

        // Matches the first tab, which was just set quietly, and also fills the list when a lone
        // monster has no visible tabs.
        ShowSkills(0);
        _rewards.Init<RewardListItem>(data.RewardDatas.Count, (row, index) => RewardCells.Show(row, data.RewardDatas[index]));
        _rewards.Refill();
    }

    protected override void OnStarted() => _btnEnter.Clicked += OnClick_Enter;

    [Bind] private void OnClick_Tabs(int index) => ShowSkills(index);

    private void ShowSkills(int index)
    {
        _skill.SetData(_content.GetSkillDatas(index));
    }

    private void OnClick_Enter()
    {
        Close();
        _content.OnEnter();
    }
}
