/*
 * Handles registration, renaming, daily access counting and the request to leave or to stay. The
 * account's state decides what is allowed: a first name needs STATE_REG, later changes need
 * STATE_OK. All three ways to a new name go through Rename, which keeps one shared NameHolder
 * record per folded name, so that two spellings with the same key cannot both be claimed.
 * ReleaseName gives up such a record, on a rename and also when a player is erased.
 */
using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Member;
using QvCore.Logics;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;

namespace LocalServer.Members;

/// <summary>An account's life: its name, the days on which it is used, and leaving.</summary>
internal sealed class AccountFeature : IFeature
{
    /// <summary>
    /// Added to a time in milliseconds to give the moment of deletion.
    /// </summary>
    private const long TimeToReconsider = Calendar.Week;
    private const int WelcomeMail = 1;

    public void Map(Routes routes)
    {
        routes.Map(MemberApi.Register, Register);
        routes.Map(MemberApi.Modify, Modify);
        routes.Map(MemberApi.ModifyNickname, BuyName);
        routes.Map(MemberApi.AccessTouch, Touch);
        routes.Map(MemberApi.Unregister, Leave);
        routes.Map(MemberApi.CancelUnregister, Stay);
        routes.OnErased.Add(ReleaseName);
    }

    private static RegisterResponse Register(Call call, RegisterRequest request)
    {
        Account account = call.Player.Account;
        // The request has no transaction id: the same one again is answered, and changes nothing.
        if (account.State == User.STATE_OK && account.Nickname == request.Nickname) return new RegisterResponse { User = UserOf(call) };
        Refusal.Unless(account.State == User.STATE_REG, QvErrorCode.ECM_USER_INVALID_STATE);
        Rename(call.Player, request.Nickname);
        account.State = User.STATE_OK;
        Insignias.Wear(call.Player, request.ThumbnailMetaId);
        // A repeated request is answered at the top and another one fails the state check, so
        // neither sends a second mail.
        call.Player.Mail.Send(WelcomeMail);
        return new RegisterResponse { User = UserOf(call) };
    }

    /// <summary>Who plays the first story again is asked for a name again. That is free only until the first stage is won.</summary>
    private static ModifyResponse Modify(Call call, ModifyRequest request)
    {
        Refusal.Unless(call.Player.Account.State == User.STATE_OK, QvErrorCode.ECM_USER_INVALID_STATE);
        // A missing or unchanged name skips the rename and its limit, so the portrait alone can be
        // changed after the first stage is won.
        if (request.Nickname != null && request.Nickname != call.Player.Account.Nickname)
        {
            Refusal.If(call.Player.Tally(QuestObject.CampaignStageClear) > 0, QvErrorCode.ECM_USER_INVALID_STATE, "A new name has its price now.");
            Rename(call.Player, request.Nickname);
        }

        Insignias.Wear(call.Player, request.ThumbnailMetaId);
        return new ModifyResponse { User = UserOf(call) };
    }

    private static NicknameModifyResponse BuyName(Call call, NicknameModifyRequest request)
    {
        Refusal.Unless(call.Player.Account.State == User.STATE_OK, QvErrorCode.ECM_USER_INVALID_STATE);
        // Rename would accept the player's present name, since it releases their own claim first,
        // and it would then be charged. A change of case alone, such as "Anna" to "ANNA", passes
        // here and is paid for.
        Refusal.If(request.Nickname == call.Player.Account.Nickname, QvErrorCode.ECM_DUPLICATED_NICKNAME);
        Rename(call.Player, request.Nickname);
        ConstantRepository constants = call.Tables.ConstantRepository;
        List<RewardItem> paid = call.Player.Pay(TransactionReason.MemberChangeNickname,
            Goods.Currency(constants.GetInt(ConstantKeys.Change_User_Nickname_Cost_Id), constants.GetInt(ConstantKeys.Change_User_Nickname_Cost_Value)));
        return new NicknameModifyResponse { Nickname = request.Nickname, TransactionId = request.TransactionId, Consumes = paid };
    }

    private static AccessTouchResponse Touch(Call call)
    {
        AccessDays days = call.Player.State<AccessDays>();
        // Counts days with an access, not days gone by: with Last 10 and Count 3, a call on day 12
        // gives 12 and 4, and further calls that day change nothing.
        if (days.Last < call.Today) (days.Last, days.Count) = (call.Today, days.Count + 1);
        return new AccessTouchResponse { FirstCAccessDayCount = days.Count };
    }

    private static UnregisterResponse Leave(Call call)
    {
        Account account = call.Player.Account;
        // Asking again keeps the first deletion time, so repeated requests do not push it back.
        if (account.State != User.STATE_DEL_REQ) (account.State, account.DeleteAt) = (User.STATE_DEL_REQ, call.NowMs + TimeToReconsider);
        return new UnregisterResponse { User = UserOf(call) };
    }

    /// <summary>
    /// Leaving does not store the earlier state, so it is worked out from the nickname, and the
    /// deletion time returns to 0.
    /// </summary>
    private static UnregisterResponse Stay(Call call)
    {
        Account account = call.Player.Account;
        (account.State, account.DeleteAt) = (account.Nickname == "" ? User.STATE_REG : User.STATE_OK, 0);
        return new UnregisterResponse { User = UserOf(call) };
    }

    /// <summary>
    /// The form is checked first, so the later steps work on a well-formed name. The player's old
    /// claim is released before the search for another holder; otherwise changing only the case or
    /// width of one's own name would be refused as a duplicate.
    /// </summary>
    private static void Rename(Player player, string? name)
    {
        Call call = player.Call;
        Refusal.Unless(Logics.Names.IsWellFormed(name), QvErrorCode.ECM_INVALID_NICKNAME);
        Refusal.If(call.Derived(tables => new BanNameCustomRepository(tables.BanNameRepository)).IsBanName(name), QvErrorCode.ECM_BAN_NICKNAME);
        ReleaseName(player);
        // Two sources can block a name: the Nicknames list, asked with the width folded but the
        // case kept, and the holder records, asked by the full key.
        Refusal.If(Nicknames.Has(Plain(name)) || call.Find<NameHolder>(KeyOf(name)) != null, QvErrorCode.ECM_DUPLICATED_NICKNAME);
        call.World<NameHolder>(KeyOf(name)).UserId = player.Id;
        player.Account.Nickname = name;
    }

    /// <summary>Older names were kept as they were written, so somebody else may hold what this one is read as.</summary>
    private static void ReleaseName(Player player)
    {
        // The record is removed only if it names this player; with no record the comparison is
        // with null and fails.
        string key = KeyOf(player.Account.Nickname);
        if (player.Call.Find<NameHolder>(key)?.UserId == player.Id) player.Call.Remove<NameHolder>(key);
    }

    /// <summary>What looks like another name is that name, however wide its letters are.</summary>
    private static string KeyOf(string name) => Plain(name).ToUpperInvariant();

    /// <summary>
    /// The full-width forms from '！' to '～' stand in the same order as ASCII '!' to '~', so a shift
    /// is enough: 'Ａ' is 32 past '！', and 32 past '!' is 'A'. Other characters stay as they are.
    /// </summary>
    private static string Plain(string name) => string.Concat(name.Select(static letter => letter is >= '！' and <= '～' ? (char)(letter - '！' + '!') : letter));

    private static User UserOf(Call call) => Population.Of(call.Player).ToUser(call.NowMs);

    /// <summary>
    /// Stored under the folded name, so the record itself needs to hold just the owner.
    /// </summary>
    private sealed class NameHolder
    {
        public long UserId { get; set; }
    }

    private sealed class AccessDays
    {
        public int Last { get; set; }

        public int Count { get; set; }
    }
}
