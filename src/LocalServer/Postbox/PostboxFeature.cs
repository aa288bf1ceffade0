using LocalServer.Storage;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Postbox;
using QvApiModels.Postbox.Private;
using Letter = LocalServer.Postbox.MailState.Letter;

namespace LocalServer.Postbox;

/// <summary>The inbox. A mail knows that it was received.</summary>
internal sealed class PostboxFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(PostboxApi.List, call => new ListResponse { List = [.. Open(call).Select(letter => Describe(call, letter)).Reverse()] });
        routes.Map(PostboxApi.CheckNew, CheckNew);
        routes.Map(PostboxApi.Read, Read);
        routes.Map(PostboxApi.Receive, Receive);
        routes.Map(PostboxApi.ReceiveMany, ReceiveMany);
        routes.Map(PostboxApi.Delete, Delete);
        routes.Map(PostboxApi.DeleteMany, DeleteMany);
    }

    private static bool CheckNew(Call call)
    {
        long known = call.Query<long>("lastReceivedSequence");
        return Open(call).Exists(letter => letter.Id > known);
    }

    private static ReadResponse Read(Call call, ReadRequest request)
    {
        Letter letter = Find(call, request.PostId);
        (letter.IsRead, letter.UpdatedAt) = (true, call.NowMs);
        return new ReadResponse { ReadPostId = letter.Id };
    }

    private static ReceiveResponse Receive(Call call, ReceiveRequest request)
    {
        Letter letter = Find(call, request.PostId);
        Refusal.If(letter.Goods.Count == 0, QvErrorCode.ECP_ITEM_HAS_NO_REWARD);
        Refusal.If(letter.IsReceived, QvErrorCode.ECP_ITEM_ALREADY_RECEIVED);
        return new ReceiveResponse { ReceivedPostId = letter.Id, Consumes = [], Acquires = Empty(call, [letter]) };
    }

    private static ReceiveManyResponse ReceiveMany(Call call)
    {
        List<Letter> letters = Open(call).FindAll(letter => letter.HoldsGoods && IsCollectible(call, letter));
        List<long> ids = letters.ConvertAll(letter => letter.Id);
        return new ReceiveManyResponse { ReadPostIds = ids, ReceivedPostIds = ids, Consumes = [], Acquires = Empty(call, letters) };
    }

    private static DeleteResponse Delete(Call call, DeleteRequest request)
    {
        Letter letter = Find(call, request.PostId);
        Refusal.If(letter.HoldsGoods, QvErrorCode.EC_INVALID_REQUEST, "The mail still holds its reward.");
        call.Player.State<MailState>().Letters.Remove(letter);
        return new DeleteResponse { DeletedPostId = letter.Id };
    }

    private static DeleteManyResponse DeleteMany(Call call)
    {
        List<Letter> letters = Open(call);
        List<Letter> done = letters.FindAll(letter => letter.IsRead && !letter.HoldsGoods);
        letters.RemoveAll(done.Contains);
        return new DeleteManyResponse { DeletedPostIds = done.ConvertAll(letter => letter.Id) };
    }

    private static List<Letter> Open(Call call)
    {
        List<Letter> letters = LookIn(call);
        foreach (Action<Player> sender in call.Realm.Routes.OnPostboxOpened) sender(call.Player);
        letters.RemoveAll(letter => letter.ExpiresAt <= call.NowMs);
        return letters;
    }

    /// <summary>
    /// An absence takes no more than a week of a letter's time. It may have been none: when the machine's clock showed a wrong date, this time or the last,
    /// all that waits to be opened would be gone.
    /// </summary>
    private static List<Letter> LookIn(Call call)
    {
        MailState mail = call.Player.State<MailState>();
        if (mail.OpenedDay == call.Today) return mail.Letters;
        long openedAt = Calendar.StartOfDay(mail.OpenedDay);
        foreach (Letter letter in mail.Letters) letter.ExpiresAt += Math.Max(0, call.NowMs - Math.Max(openedAt, letter.UpdatedAt) - FalseDate.Leap);
        mail.OpenedDay = call.Today;
        return mail.Letters;
    }

    private static Letter Find(Call call, long id)
    {
        Letter letter = LookIn(call).Find(letter => letter.Id == id) ?? throw new Refusal(QvErrorCode.ECP_ITEM_NOT_FOUND);
        Refusal.If(letter.ExpiresAt <= call.NowMs, QvErrorCode.ECP_ITEM_EXPIRED);
        return letter;
    }

    private static List<RewardItem> Empty(Call call, List<Letter> letters)
    {
        foreach (Letter letter in letters) (letter.IsRead, letter.IsReceived, letter.UpdatedAt) = (true, true, call.NowMs);
        return call.Player.Grant(TransactionReason.PostBoxReceive, letters.SelectMany(letter => letter.Goods)).All;
    }

    private static bool IsCollectible(Call call, Letter letter) => call.Tables.MailRepository.Get(letter.TemplateId)?.IsCollectible ?? true;

    private static PostboxItem Describe(Call call, Letter letter) => new()
    {
        PostId = letter.Id,
        Message = $$"""{"templateId":{{letter.TemplateId}},"message":""}""",
        Sender = "",
        AlreadyRead = letter.IsRead,
        AlreadyReceived = letter.IsReceived,
        IsCollectible = IsCollectible(call, letter),
        Rewards = letter.Goods.ConvertAll(goods => goods.Preview()),
        CreatedAt = Calendar.DateOf(letter.SentAt),
        UpdatedAt = Calendar.DateOf(letter.UpdatedAt),
        ExpiresAt = Calendar.DateOf(letter.ExpiresAt),
    };
}
