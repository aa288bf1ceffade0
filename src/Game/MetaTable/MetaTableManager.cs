using Game.MetaTable.Providers;
using Game.Services.Delivery;
using QvEngine;
using QvMetaTable;
using QvMetaTable.Base;
using QvMetaTable.Base.MetaProviders;
using QvMetaTable.Custom;
using QvMetaTable.Repositories.Client;

namespace Game.MetaTable;

/// <summary>
/// The game's access to all tables. It downloads and loads them at the start; a new version takes the place of the old one
/// only when all of it has loaded. Do not keep a table across a restart of the game.
/// </summary>
public sealed partial class MetaTableManager(IMetaTableHost host, HttpClient http)
{
    private const string ArchiveName = "csv.zip";
    private const int LargestArchive = 64 << 20;

    private MetaTableService? _metaTableService;
    private ClientMetaTableService? _clientService;
    private CustomTables? _customTables;

    /// <summary>The texts that are there before everything else, and the player's language.</summary>
    public SystemStringRepository SystemStringRepository { get; } = new();

    /// <summary>Whether all tables are there, and not only the texts of the first minutes.</summary>
    public bool IsLoaded => _customTables != null;

    public MetaTableService MetaTableService => Loaded(_metaTableService);

    private ClientMetaTableService ClientService => Loaded(_clientService);

    private CustomTables Custom => Loaded(_customTables);

    private string TableFolder => Path.Combine(host.PackageFolder, "Tables");

    /// <summary>Loads the texts that are needed before the other tables. Without them the game goes on and shows their ids.</summary>
    public async Task OnInitializeAsync()
    {
        try
        {
            var files = new LocalMetaFileProvider(Path.Combine(TableFolder, "BuiltIn"));
            await SystemStringRepository.LoadAsync(files, 1, CancellationToken.None);
        }
        catch (Exception e)
        {
            Log.Error("System texts", e);
        }
    }

    /// <summary>Loads all tables. A failure offers the player a restart and is thrown on, so that the start ends here; tables that were in use stay.</summary>
    public async Task LoadAsync(int version)
    {
        try
        {
            if (host.IsLocalMetaTable)
            {
                await LoadFrom(new LocalMetaFileProvider(TableFolder), version);
                return;
            }

            string url = host.ArchiveUrl ?? throw new InvalidOperationException("The content host names no tables for this version of the game.");
            using var archive = new ZipDataMetaTableProvider(await Downloads.GetBytes(http, $"{url}/{ArchiveName}", LargestArchive, Downloads.StallLimit));
            await LoadFrom(archive, version);
        }
        catch (Exception e)
        {
            Log.Error("Tables", e);
            host.OfferRestart($"Error : ({SystemStringRepository.GetString("Sys_Msg_Game_data_Load")})");
            throw;
        }
    }

    /// <summary>Loads the tables that came with the game, for a battle without a server.</summary>
    public Task LoadAsyncForOnlyInGame() => LoadFrom(new LocalMetaFileProvider(TableFolder), 0);

    private async Task LoadFrom(IMetaFileProvider files, int version)
    {
        (int countryCode, IPackageStore store) = (host.CountryCode, host.Store);

        // Away from the frames, so that the loading screen keeps moving.
        (ClientMetaTableService clientService, MetaTableService service, CustomTables customTables) = await Task.Run(async () =>
        {
            // The tables of the client stay as they were first loaded, also when the game starts again.
            ClientMetaTableService client = _clientService ?? new ClientMetaTableService(files);
            var tables = new MetaTableService(files);
            await client.LoadAsync(version);
            await tables.LoadAsync(version);
            return (client, tables, new CustomTables(tables, client, SystemStringRepository.LocalizeType, countryCode, store));
        });

        _clientService = clientService;
        _metaTableService = service;
        _customTables = customTables;
    }

    private static T Loaded<T>(T? service) where T : class =>
        service ?? throw new InvalidOperationException("The tables are not loaded yet. Await LoadAsync first.");
}
