using QvApiModels.Endpoints;

namespace QvApiModels.Tests;

/// <summary>What a server that makes its routes from the table relies on.</summary>
public sealed class EndpointTableTest
{
    [Fact]
    public void No_route_is_there_twice() => Assert.Distinct(EndpointTable.All.Select(row => $"{row.Verb} {row.Path.TrimEnd('/').ToLowerInvariant()}"));

    [Fact]
    public void Only_the_login_goes_without_a_session() => Assert.Equal([AuthApi.Login], EndpointTable.All.Where(row => !row.SendsSession));

    [Fact]
    public void A_body_goes_only_with_a_post_or_put_and_shows_its_transaction_id() =>
        Assert.All(EndpointTable.All.Where(row => row.BodyType != typeof(Nothing)), row =>
        {
            Assert.True(row is { Verb: "POST" or "PUT", Query: [] });
            Assert.True(row.BodyType.GetProperty("TransactionId") == null || row.BodyType.IsAssignableTo(typeof(ITransactional)), $"{row.BodyType.Name} has a TransactionId, and is no ITransactional.");
        });
}
