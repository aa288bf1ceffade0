using Game.Data;
using Game.Services;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Guild;
using QvCore.Logics;
using QvMetaTable.Defines;
using GuildRecord = QvApiModels.Guild.Guild;
using ServerJoinType = QvApiModels.Guild.Enums.GuildJoinType;

namespace Game.Features.Guilds;

/// <summary>Founds a guild, or changes the settings of the own one. Only what differs is sent.</summary>
public sealed class GuildCreateContent : ContentBase
{
    private GuildCreatePopup? _view;
    private int _changeMarkId;

    /// <summary>The guild that is changed. Null while one is founded.</summary>
    public GuildRecord? Guild { get; private set; }

    public bool IsGuildSet => Guild != null;

    public int MarkId => _changeMarkId;

    public int[] Powers { get; private set; } = [];

    public GuildLanguageType[] Languages { get; private set; } = [];

    public static bool IsCheckNickname(string name)
    {
        string? fault = Logics.Names.IsTooShort(name) ? "Sys_Msg_Guild_Minimum_Character"
            : !Util.CheckStringOnlyWord(name) ? "Sys_Msg_Guild_SPECIAL_Character"
            : MetaTableManager.BanNameCustomRepository.IsBanName(name) ? "Sys_Msg_Guild_Ban_Word" : null;
        if (fault != null) ToastManager.ShowSystemMsgStringId(fault);
        return fault == null;
    }

    /// <summary>Checks an introduction or a notice, and masks what nobody should read.</summary>
    public static bool IsCheckIntro(ref string text)
    {
        if (!Util.CheckStringOnlyWordAndSomeSpecialCharacters(text))
        {
            ToastManager.ShowSystemMsgStringId("Guild_Text_Signs");
            return false;
        }

        text = MetaTableManager.BanWordCustomRepository.FindAllAndReplaceBanWord(text, '*');
        return true;
    }

    /// <param name="guild">The one to change; without it a new one is founded.</param>
    public void SetData(GuildRecord? guild = null)
    {
        Guild = guild;
        _changeMarkId = guild?.MarkId ?? MetaTableManager.GuildMarkRepository.GetValues()[0].Id;
        Powers = [.. MetaTableManager.GuildRestrictPowerRepository.GetValues().Select(static row => row.GuildRestrictPower)];
        Languages = [.. ValidateNationLanguage.GetLocalizeTypes().Select(static type => Services.Texts.Languages.Of(type).Guild)];
    }

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.GuildCreate, popup =>
    {
        _view = (GuildCreatePopup)popup;
        _view.OnInitialize(this);
    });

    public void OnSelectMark()
    {
        var marks = OfScene<GuildSelectMarkContent>();
        marks.SetData(_changeMarkId, OnChangeMark);
        marks.OnStartContent();
    }

    public void OnReqCreate(int currencyId, int price, string name, string intro, ServerJoinType joinType, int power)
    {
        if (!IsCheckNickname(name) || !IsCheckIntro(ref intro)) return;
        PopupManager.OpenMessageCurrencyPopup_ConfirmCancel(
            LocalText.GetString("Guild_FoundationJoin_Foundation"), LocalText.GetStringFormat("Guild_Foundation_Ask_Use_Dia", price), currencyId, price,
            () => NetworkHandler.Guild.CreateGuildAsync(name, intro, _changeMarkId, joinType, power, (int)GuildDataManager.GuildLangType, true, OnResCreate),
            confirm: LocalText.GetString("Guild_Found_It"));
    }

    /// <summary>Each value is null when it stays as it is.</summary>
    public void OnReqModify(string? name, string? intro, ServerJoinType? joinType, int? power, int? language)
    {
        if (name != null && !IsCheckNickname(name)) return;
        int? markId = _changeMarkId == Guild!.MarkId ? null : _changeMarkId;
        if ((name, intro, markId, joinType, power, language) == default)
        {
            _view!.Close();
            return;
        }

        if (intro != null && !IsCheckIntro(ref intro)) return;
        NetworkHandler.Guild.ModifyGuildAsync(name, intro, markId, joinType, power, language, null, guild =>
        {
            OfScene<GuildLobbyInfoContent>().UpdateInfoData(guild);
            if (_view != null) _view.Close();
        });
    }

    private void OnChangeMark(int markId)
    {
        _changeMarkId = markId;
        if (_view != null) _view.UpdateMark();
    }

    private void OnResCreate(CreateGuildResponse answer)
    {
        DataManager.Guild.SetGuildAndUser(answer.GuildAndUser);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Acquires);
        _ = ChatManager.OnReInitializeAsync(null);
        if (IsGone) return;
        if (_view != null) _view.Close();
        _ = GuildCreateJoinContent.EnterGuild();
    }
}
