using Game.Data;
using Game.Ui;
using Game.Ui.Pages;
using QvApiModels.Member;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using MarkData = Game.Features.Players.UserMarkInfoListItem.MarkData;
using NewItemType = Game.Data.UserDataManager.NewItemType;

namespace Game.Features.Players;

/// <summary>All marks there are, and which of them the player wears.</summary>
public sealed class UserMarkInfoContent : ContentBase
{
    private readonly List<MarkData>[] _marks = [[], [], [], []];

    private UserMarkInfoPage? _view;

    public IReadOnlyList<MarkData> this[UserMarkKind kind] => _marks[(int)kind];

    public override void OnStartContent()
    {
        foreach (var kind in Enum.GetValues<UserMarkKind>()) _marks[(int)kind] = Collect(kind);
        PageManager.OpenPage(PageId.UserMarkInfo, page =>
        {
            _view = (UserMarkInfoPage)page;
            _view.OnInitialize(this);
        });
    }

    /// <summary>Only what is to change is sent.</summary>
    public void OnReqChange(UserMarkKind kind, int metaId)
    {
        NetworkHandler.Member.ModifyInsigniaAsync(Of(UserMarkKind.Thumbnail), Of(UserMarkKind.Frame), Of(UserMarkKind.Title), Of(UserMarkKind.Flag), answer =>
        {
            if (answer.Insignia is { } insignia) DataManager.User.SetInsignia(insignia);
            _marks[(int)kind] = Collect(kind);
            ToastManager.ShowSystemMsgStringId($"User_Information_Toast_Complete_{kind}");
            if (_view != null && _view.IsOpened) _view.UpdateList();
        });

        int? Of(UserMarkKind each) => each == kind ? metaId : null;
    }

    /// <summary>The player has looked at these tabs: nothing there is new any more. Portraits are seen with the page.</summary>
    public static void ClearNew(IEnumerable<UserMarkKind> seen)
    {
        var (user, heroes, helpers) = (DataManager.User, DataManager.Hero, DataManager.Helper);
        heroes.ClearNewBadgeHero(HeroDataManager.Page.UserInfo);
        heroes.ClearNewBadgeHeroCostume();
        helpers.ClearNewHelper(HelperDataManager.Page.UserInfo);
        foreach (var kind in seen)
            if (NewItemOf(kind) is { } item) user.ClearProfileNewItem(item);
        DataManager.Badge.SetData(BadgeDataManager.Category.UserInfo);
    }

    private static NewItemType? NewItemOf(UserMarkKind kind) => kind switch
    {
        UserMarkKind.Title => NewItemType.UserTitle,
        UserMarkKind.Flag => NewItemType.UserFlag,
        UserMarkKind.Frame => NewItemType.UserFrame,
        _ => null,
    };

    private static bool IsNew(UserThumbnailData portrait) => portrait.ThumbnailType switch
    {
        ThumbnailType.Hero => DataManager.Hero.IsNewBadgeHero(HeroDataManager.Page.UserInfo, portrait.ThumbnailId),
        ThumbnailType.Helper => DataManager.Helper.IsNewHelper(HelperDataManager.Page.UserInfo, portrait.ThumbnailId),
        _ => DataManager.Hero.ContainsNewBadgeHeroCostume(portrait.ThumbnailId),
    };

    /// <summary>Every portrait there is; of the others those that are won, and those that may be seen before.</summary>
    private static List<MarkData> Collect(UserMarkKind kind)
    {
        var (user, insignia) = (DataManager.User, DataManager.User.Profile?.Insignia ?? new Insignia());
        List<MarkData?> marks = kind switch
        {
            UserMarkKind.Thumbnail => [.. MetaTableManager.UserThumbnailRepository.GetValues().Select(row => Make(
                row, row.Id, row.InformationStringId, insignia.ThumbnailMetaId, user.ContainsUnlockedThumbnailMetaId(row.Id), true, IsNew(row)))],
            UserMarkKind.Title => [.. MetaTableManager.UserTitleRepository.GetValues().Select(row => Make(
                row, row.Id, row.InformationStringId, insignia.TitleMetaId, user.ContainsUnlockedTitleMetaId(row.Id), row.IsDisplay, IsNewItem(row.ItemId)))],
            UserMarkKind.Flag => [.. MetaTableManager.UserFlagRepository.GetValues().Select(row => Make(
                row, row.Id, row.InformationStringId, insignia.FlagMetaId, user.ContainsUnlockedFlagMetaId(row.Id), row.IsDisplay, IsNewItem(row.ItemId)))],
            _ => [.. MetaTableManager.UserFrameRepository.GetValues().Select(row => Make(
                row, row.Id, row.InformationStringId, insignia.FrameMetaId, user.ContainsUnlockedFrameMetaId(row.Id), row.IsDisplay, IsNewItem(row.ItemId)))],
        };
        return [.. marks.OfType<MarkData>()];

        bool IsNewItem(int itemId) => NewItemOf(kind) is { } item && user.ContainsProfileNewItem(item, itemId);
    }

    /// <summary>What is worn shows its tick, which "new" would cover.</summary>
    private static MarkData? Make(object row, int id, string? information, int worn, bool isWon, bool isSeen, bool isNew) => isWon || isSeen
        ? new MarkData(row, id, information) { IsEquip = id == worn, IsSelect = id == worn, IsAcquired = isWon, IsNew = isNew && id != worn }
        : null;
}
