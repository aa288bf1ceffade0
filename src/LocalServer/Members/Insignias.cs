/*
 * Works out which portraits, frames, titles and flags a player has unlocked, and changes the ones
 * they wear. Unlocks are not stored here but derived from heroes, items and tallies at each call
 * of Of. Wear starts from that result and accepts a wish only if it is in the matching unlocked
 * list.
 */
using QvApiModels.ErrorCodes;
using QvApiModels.Member;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Members;

/// <summary>Portraits, frames, titles and flags. A portrait comes with whom it shows; the others by their deed or by their item.</summary>
internal static class Insignias
{
    /// <summary>
    /// Reading also writes: the four worn ids are stored back to the account, so an id that is not
    /// unlocked is replaced there too.
    /// </summary>
    public static Insignia Of(Player player)
    {
        MetaTableService tables = player.Call.Tables;
        Account account = player.Account;
        var insignia = new Insignia
        {
            UnlockedThumbnailMetaIds = [.. tables.UserThumbnailRepository.GetValues().Where(row => Owns(player, row)).Select(row => row.Id)],
            UnlockedFrameMetaIds = Earned(tables.UserFrameRepository.GetValues()),
            UnlockedTitleMetaIds = Earned(tables.UserTitleRepository.GetValues()),
            UnlockedFlagMetaIds = Earned(tables.UserFlagRepository.GetValues()),
        };

        // Who wears none yet wears the first that they have.
        insignia.ThumbnailMetaId = account.ThumbnailId = Worn(account.ThumbnailId, insignia.UnlockedThumbnailMetaIds);
        insignia.FrameMetaId = account.FrameId = Worn(account.FrameId, insignia.UnlockedFrameMetaIds);
        insignia.TitleMetaId = account.TitleId = Worn(account.TitleId, insignia.UnlockedTitleMetaIds);
        insignia.FlagMetaId = account.FlagId = Worn(account.FlagId, insignia.UnlockedFlagMetaIds);
        return insignia;

        List<int> Earned(IReadOnlyList<ProfileItemData> rows) => [.. rows.Where(HasEarned).Select(row => row.Id)];

        // Either way is enough. A row without a quest object can be earned only through its item,
        // whatever its required value.
        bool HasEarned(ProfileItemData row) =>
            player.Bag.ItemsAcquired(row.ItemId) > 0
            || (row.QuestObjectType != QuestObject.None && player.Tally(row.QuestObjectType, row.QuestObjectId) >= row.QuestObjectValue);

        // With 3 and 5 unlocked, a worn 5 stays and a worn 7 becomes 3; with nothing unlocked the
        // result is 0.
        static int Worn(int id, List<int> unlocked) => unlocked.Contains(id) ? id : unlocked.FirstOrDefault();
    }

    /// <summary>Nothing and 0 leave a mark as it is.</summary>
    public static void Wear(Player player, int? thumbnail, int? frame = null, int? title = null, int? flag = null)
    {
        // Of has already corrected the worn ids, so the comparison below sees a change only when
        // the player's wish differs from the corrected portrait.
        Insignia now = Of(player);
        Account account = player.Account;
        int portrait = Choose(thumbnail, account.ThumbnailId, now.UnlockedThumbnailMetaIds!);
        // Wishing for the portrait already worn does not count as a deed.
        if (portrait != account.ThumbnailId) player.Did(QuestObject.UserThumbnailChange);
        account.ThumbnailId = portrait;
        account.FrameId = Choose(frame, account.FrameId, now.UnlockedFrameMetaIds!);
        account.TitleId = Choose(title, account.TitleId, now.UnlockedTitleMetaIds!);
        account.FlagId = Choose(flag, account.FlagId, now.UnlockedFlagMetaIds!);
    }

    /// <summary>
    /// A wish that is not unlocked refuses the call instead of falling back to the worn mark.
    /// </summary>
    private static int Choose(int? wish, int worn, List<int> unlocked) =>
        wish is null or 0 ? worn : unlocked.Contains(wish.Value) ? wish.Value : throw new Refusal(QvErrorCode.ECM_USER_INSIGNIA_SAVE_FAIL, "The mark is not unlocked.");

    /// <summary>
    /// ThumbnailId is read by type: a unit, a helper, or for any other type a costume.
    /// </summary>
    private static bool Owns(Player player, UserThumbnailData row) => row.ThumbnailType switch
    {
        ThumbnailType.Hero => player.Heroes.FindByUnit(row.ThumbnailId) != null,
        ThumbnailType.Helper => player.Heroes.HasHelper(row.ThumbnailId),
        _ => player.Heroes.FindCostume(row.ThumbnailId) != null,
    };
}
