using LocalServer.Inventory;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Postbox;

namespace LocalServer.Tests.Postbox;

public sealed class PostboxTests
{
    private const int Template = 5001;

    [Fact]
    public async Task A_mail_pays_once_and_only_its_owner()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer(), stranger = await server.NewPlayer();
        long gold = player.Look(inside => inside.Bag.Currency(Currencies.Gold));
        player.Arrange(inside => inside.Mail.Send(Template, Goods.Currency(Currencies.Gold, 700)));
        var receive = new ReceiveRequest { PostId = (await player.Ask(PostboxApi.List)).List![0].PostId };

        await stranger.Refused(QvErrorCode.ECP_ITEM_NOT_FOUND, PostboxApi.Receive, receive);
        await player.Refused(QvErrorCode.EC_INVALID_REQUEST, PostboxApi.Delete, new DeleteRequest { PostId = receive.PostId });
        Assert.Equal(700, Assert.Single((await player.Send(PostboxApi.Receive, receive)).Acquires!).Amount);
        await player.Refused(QvErrorCode.ECP_ITEM_ALREADY_RECEIVED, PostboxApi.Receive, receive);

        Assert.Equal(gold + 700, player.Look(inside => inside.Bag.Currency(Currencies.Gold)));
        Assert.Equal([receive.PostId], (await player.Ask(PostboxApi.DeleteMany)).DeletedPostIds);
    }

    [Fact]
    public async Task Receiving_all_leaves_out_what_has_expired()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        player.Arrange(inside => inside.Mail.Send(Template, Goods.Currency(Currencies.Gold, 1)));
        DateTime end = (await player.Ask(PostboxApi.List)).List!.Max(mail => mail.ExpiresAt);
        for (; server.Clock.Now < end; server.Clock.Advance(TimeSpan.FromDays(5))) await player.Ask(PostboxApi.List);
        player.Arrange(inside => inside.Mail.Send(Template, Goods.Currency(Currencies.Gold, 20)));
        player.Arrange(inside => inside.Mail.Send(Template, Goods.Currency(Currencies.Gold, 300)));

        Assert.Equal(320, Assert.Single((await player.Ask(PostboxApi.ReceiveMany)).Acquires!).Amount);
        Assert.Empty((await player.Ask(PostboxApi.ReceiveMany)).Acquires!);
    }
}
