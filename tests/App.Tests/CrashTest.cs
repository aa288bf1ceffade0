using Game.Shell;
using LocalServer;
using LocalServer.Inventory;
using LocalServer.Storage;
using QvApiModels.Inventory;
using QvApiModels.Inventory.Private;
using QvSdk;
using Client = QvSdk.QvClient;

namespace App.Tests;

/// <summary>Kills the server's process at random moments while players open boxes of currencies, items and heroes as fast as they can.</summary>
public sealed class CrashTest
{
    private const int Players = 6, Kills = 6, Stock = 1_000_000;
    private const int BronzeChest = 9200501, HeroByChoice = 9200605, Choices = 6;

    [Fact]
    public async Task Nothing_is_lost_or_doubled()
    {
        using var program = new RunningProgram();
        await program.Start();
        Client[] clients = await Task.WhenAll(Enumerable.Range(0, Players).Select(number => program.SignIn($"player {number}")));
        program.Kill();
        await Inside(program, call => call.Every<Account>().ConvertAll(account =>
            call.FindPlayer(account.Id)!.Grant(TransactionReason.Test, Goods.Item(BronzeChest, Stock), Goods.Item(HeroByChoice, Stock))));
        await program.Start();
        Gambler[] gamblers = await Task.WhenAll(clients.Select(client => Gambler.Seat(program, client.Impl.SessionId)));

        using var closing = new CancellationTokenSource();
        Task playing = Task.WhenAll(gamblers.Select(gambler => Task.Run(() => gambler.Play(closing.Token))));
        for (int kill = 0; kill < Kills && !playing.IsCompleted; kill++)
        {
            int before = gamblers.Sum(gambler => gambler.Done), more = Random.Shared.Next(20, 200);
            while (gamblers.Sum(gambler => gambler.Done) < before + more && !playing.IsCompleted) await Task.Delay(1);
            program.Kill();
            await program.Start();
        }

        await closing.CancelAsync();
        await playing;
        Assert.True(gamblers.Sum(gambler => gambler.Retries) >= Kills, "The kills met no request.");
        foreach (Gambler gambler in gamblers)
        {
            Books held = await Books.Fetch(gambler.Connect());
            Assert.Equal(gambler.Books.Lines, held.Lines);
            Assert.Equal((2 * Stock) - gambler.Done, held.Item(BronzeChest) + held.Item(HeroByChoice));
        }

        program.Kill();
        Assert.Empty(await Inside(program, Audit.Differences));
        Assert.Empty(program.Errors);
    }

    private static async Task<T> Inside<T>(RunningProgram program, Func<Call, T> work)
    {
        var options = new ServerOptions { DatabaseFile = Path.Combine(program.DataFolder, "players.db"), PackageFolder = ContentPackage.Folder };
        await using GameServer server = await GameServer.StartAsync(options);
        return server.Realm.Run(work);
    }

    /// <summary>A player who repeats each request, with its transaction id, until it is answered.</summary>
    private sealed class Gambler(RunningProgram program, string? sessionId)
    {
        private Dictionary<int, long> _slots = [];

        public Books Books { get; private set; } = new();

        public int Done { get; private set; }

        public int Retries { get; private set; }

        public static async Task<Gambler> Seat(RunningProgram program, string? sessionId)
        {
            var gambler = new Gambler(program, sessionId);
            gambler.Books = await Books.Fetch(gambler.Connect());
            gambler._slots = (await gambler.Connect().Inventory.ListAsync()).Items!.ToDictionary(item => item.ItemMetaId, item => item.Id);
            return gambler;
        }

        public Client Connect()
        {
            Client client = program.NewClient();
            client.Impl.SessionId = sessionId!;
            return client;
        }

        public async Task Play(CancellationToken closing)
        {
            while (!closing.IsCancellationRequested)
            {
                ItemUseResponse answer = await Open($"box {Done}");
                Books.Apply(answer.Consumes, answer.Acquires);
                Done++;
            }
        }

        private async Task<ItemUseResponse> Open(string transactionId)
        {
            const int MostTries = 5000;
            for (int tries = 1; ; tries++)
            {
                try
                {
                    return await (Done % 2 == 0
                        ? Connect().Inventory.UseConsumableBoxAsync(transactionId, _slots[BronzeChest], 1)
                        : Connect().Inventory.UseConsumableSelectBoxAsync(transactionId, _slots[HeroByChoice], 1, [1 + (Done / 2 % Choices)]));
                }
                // While the server is down, another test's may have taken its port: that one knows no such session.
                catch (Exception fault) when (tries < MostTries && fault is QvSdkException or QvApiException { ResultCode: QvApiModels.ErrorCodes.QvErrorCode.ECA_INVALID_SESSIONID })
                {
                    Retries++;
                    await Task.Delay(20);
                }
            }
        }
    }
}
