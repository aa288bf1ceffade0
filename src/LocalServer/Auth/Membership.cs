using QvApiModels.Auth;

namespace LocalServer.Auth;

/// <summary>The characters of one platform sign-in, stored under the <see cref="MemberKey"/> of its access token.</summary>
internal sealed class Membership
{
    public Dictionary<int, long> UserIdByRegion { get; set; } = [];

    /// <summary>Everybody who has ever signed in: few, since they all play on this server.</summary>
    public static IEnumerable<(string Key, Membership Member)> All(Call call) =>
        call.Realm.Documents.Keys<Membership>().Select(key => (key, call.Find<Membership>(key)!));

    public bool Has(Player player) => UserIdByRegion.ContainsValue(player.Id);

    public int RegionOf(Player player) => UserIdByRegion.First(user => user.Value == player.Id).Key;
}
