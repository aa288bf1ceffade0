using System.Globalization;
using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvCore.Logics;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using JoinType = QvApiModels.Guild.Enums.GuildJoinType;

namespace Game.Features.Guilds;

/// <summary>The form of a guild. A new one has a price and speaks the player's language.</summary>
public sealed class GuildCreatePopup : Popup<GuildCreateContent>
{
    /// <summary>What players may choose. Guilds that only invite are not among them.</summary>
    private static readonly JoinType[] JoinTypes = [JoinType.AUTO, JoinType.GRANT];

    [Bind] private float _createHeight;
    [Bind] private float _settingHeight;
    [Bind] private Transform _rtView;
    [Bind] private Text _txtTitle;
    [Bind] private UIGuildMark _guildMark;
    [Bind] private InputField _inputName;
    [Bind] private InputField _inputIntroduction;
    [Bind] private GuildTabSetting _tabSetJoinType;
    [Bind] private GuildTabSetting _tabSetPower;
    [Bind] private GuildTabSetting _tabSetLanguage;
    [Bind] private Button _btnSelectMark;
    [Bind] private Button _btnCreate;
    [Bind] private Image _imgCost;
    [Bind] private Text _txtCost;
    [Bind] private Button _btnModify;

    private static int CostId => MetaTableManager.ConstantRepository.GetInt(ConstantKeys.GuildFoundCostId);

    private static int Cost => MetaTableManager.ConstantRepository.GetInt(ConstantKeys.GuildFoundCostValue);

    /// <summary>Gives the letter to write, or '\0' when there is no room for it.</summary>
    public static char OnValidateInput(string text, int charIndex, char addedChar) => Logics.Names.HasRoom(text, addedChar) ? addedChar : '\0';

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        bool isSetting = _content.IsGuildSet;
        _rtView.Height = isSetting ? _settingHeight : _createHeight;
        _txtTitle.Value = LocalText.GetString(isSetting ? "Guild_Information_SetUp" : "Guild_FoundationJoin_Foundation");
        _tabSetLanguage.GameObject.SetActive(isSetting);
        _btnModify.GameObject.SetActive(isSetting);
        _btnCreate.GameObject.SetActive(!isSetting);
        _inputName.Filter = OnValidateInput;
        _inputName.Value = _content.Guild?.Name ?? "";
        _inputIntroduction.Value = _content.Guild?.Intro ?? "";
        UpdateMark();
        ShowChoices();
        _imgCost.Sprite = AtlasService.GetCurrencySmallIcon(CostId);
        _txtCost.Value = UIUtils.ToMonetary(Cost);
        _btnCreate.LooksEnabled = false;
    }

    public void UpdateMark() => _guildMark.Show(_content.MarkId);

    protected override void OnStarted()
    {
        _btnCreate.Clicked += OnClick_Create;
        _btnModify.Clicked += OnClick_Modify;
        _btnSelectMark.Clicked += () => _content.OnSelectMark();
        _inputName.Changed += name => _btnCreate.LooksEnabled = name.Length > 0;
    }

    private void ShowChoices()
    {
        var guild = _content.Guild;
        _tabSetJoinType.Show(JoinTypes.Select(UIUtils.GetGuildJoinTypeString), Array.IndexOf(JoinTypes, guild?.JoinType ?? JoinType.AUTO));
        _tabSetPower.Show(_content.Powers.Select(static power => UIUtils.ToMonetary(power)), Array.IndexOf(_content.Powers, guild?.BattlePower ?? _content.Powers[0]),
            (guild?.BattlePower ?? 0).ToString(CultureInfo.InvariantCulture));
        var language = (GuildLanguageType)(guild?.Language ?? (int)GuildDataManager.GuildLangType);
        _tabSetLanguage.Show(_content.Languages.Select(UIUtils.GetLanguageString), Array.IndexOf(_content.Languages, language), UIUtils.GetLanguageString(language));
    }

    private void OnClick_Create()
    {
        if (_btnCreate.LooksEnabled)
            _content.OnReqCreate(CostId, Cost, _inputName.Value, _inputIntroduction.Value, JoinTypes[_tabSetJoinType.Index], _content.Powers[_tabSetPower.Index]);
        else _inputName.Focus();
    }

    /// <summary>A choice that was not touched stays as it is, also when its value is not on offer any more.</summary>
    private void OnClick_Modify()
    {
        var guild = _content.Guild!;
        _content.OnReqModify(
            Changed(_inputName.Value, guild.Name), Changed(_inputIntroduction.Value, guild.Intro), Chosen(_tabSetJoinType, JoinTypes, guild.JoinType),
            Chosen(_tabSetPower, _content.Powers, guild.BattlePower),
            (int?)Chosen(_tabSetLanguage, _content.Languages, (GuildLanguageType)guild.Language));
    }

    private static string? Changed(string text, string? before) => text == (before ?? "") ? null : text;

    private static T? Chosen<T>(GuildTabSetting choice, T[] values, T before) where T : struct =>
        choice.Index < 0 || values[choice.Index].Equals(before) ? null : values[choice.Index];
}
