/*
 * Finds the server, tables and bundles that a version names and turns their places into whole
 * addresses on that server's storage. Read and ChangeLiveServer each build a new Places, and when
 * its constructor throws, _places keeps its former value.
 */
namespace Game.Services.Delivery;

/// <content>The whole addresses of what the document names.</content>
public sealed partial class CDNConfig
{
    /// <summary>What one server has for one version of the game. Addresses end without a slash; an empty one means that there is no such file.</summary>
    private sealed class Places
    {
        public Places(AppConfig config, AppInfo_Version version, string serverName)
        {
            // Must be set first, because Resolve puts Server.Storage before each place.
            // ChangeLiveServer passes the player's server here instead of version.Server.
            Server = Find(config.ServerInfoList, static server => server.ServerName, serverName, "server");
            var tables = Find(config.MetaTablesInfoList, static tables => tables.Name, version.MetaTable, "metaTable");
            var bundles = Find(config.AssetBundlesInfoList, static bundles => bundles.Name, version.AssetBundle, "assetbundle");
            MetaTables = tables with { URL = Resolve(tables.URL) };
            AssetBundles = bundles with { URL = Resolve(bundles.URL) };
            Notice = new NoticeInfo { URL = ResolveIfAny(config.Notice.URL), URLExtra = ResolveIfAny(config.Notice.URLExtra) };
            (Event, PackageShop) = (Resolve(config.EventInfo.URL), Resolve(config.PackageShopInfo.URL));
            (Story, Advent) = (Resolve(config.StoryInfo.URL), Resolve(config.AdventInfo.URL));
        }

        public ServerInfo Server { get; }

        public MetaTableInfo MetaTables { get; }

        public AssetBundleInfo AssetBundles { get; }

        public NoticeInfo Notice { get; }

        public string Event { get; }

        public string PackageShop { get; }

        public string Story { get; }

        public string Advent { get; }

        /// <summary>
        /// Capitals do not matter. Two entries of the same name make SingleOrDefault throw
        /// InvalidOperationException.
        /// </summary>
        private static T Find<T>(List<T> all, Func<T, string> nameOf, string name, string what) where T : class =>
            all.SingleOrDefault(each => IsSame(nameOf(each), name)) ?? throw new InvalidDataException($"Not found {what} info  : {name}");

        /// <summary>
        /// ProcessLoadNotice skips an empty address, but Resolve would make the storage address out
        /// of an empty place.
        /// </summary>
        private string ResolveIfAny(string place) => place.Length > 0 ? Resolve(place) : "";

        private string Resolve(string place)
        {
            // The texts are simply joined, so one must bring the slash: storage ending in "/x" and
            // place "/event/" give an address ending in "/x/event".
            var address = new Uri(Server.Storage + place, UriKind.Absolute);
            return address.Scheme is "http" or "https" ? address.AbsoluteUri.TrimEnd('/') : throw new InvalidDataException($"{address} is on no web host.");
        }
    }
}
