using System.Diagnostics;
using App.Tests;
using QvApiModels.Auth;
using Client = QvSdk.QvClient;

namespace Bench;

/// <summary>The program's server as its own process, through the game's client: start, the start-up chain, and single answers. All by the wall clock.</summary>
internal static class ServerBench
{
    private const int Starts = 9, WarmChains = 150, Chains = 200, Writes = 2000;

    public static async Task Run()
    {
        using var program = new RunningProgram("build/game/App.dll");
        Console.WriteLine($"{"milliseconds",-52}{"median",9}{"lowest",9}{"99 %",9}{"highest",9}");
        List<double> starts = [], coldChains = [];
        Client client = null!;
        long userId = 0;
        for (int i = 0; i < Starts; i++)
        {
            program.Kill();
            starts.Add(await Time(program.Start));
            client = program.NewClient();
            coldChains.Add(await Time(async () =>
            {
                userId = (await client.Auth.LoginAsync("bench", StoreType.Android, "1.0.0", 0, "{}")).User!.UserId;
                await StartUpChain.Run(client, userId);
            }));
        }

        Print("from the program's start to a ready server", starts);
        Print("login and start-up chain right after that", coldChains);

        Func<Task>[] requests = StartUpChain.Of(client, userId);
        for (int i = 0; i < WarmChains; i++) await StartUpChain.Run(client, userId);
        List<double> chains = [], answers = [], writes = [];
        for (int i = 0; i < Chains; i++)
        {
            foreach (Func<Task> request in requests) answers.Add(await Time(request));
            chains.Add(answers.TakeLast(requests.Length).Sum());
        }

        Print($"start-up chain of {requests.Length} requests, warm", chains);
        Print("one answer of that chain", answers);
        for (int i = 0; i < Writes; i++) writes.Add(await Time(() => client.Inventory.PrepareAsync(0, Guid.NewGuid().ToString())));
        Print("one answer that writes, with its transaction id", writes);
    }

    private static async Task<double> Time(Func<Task> work)
    {
        long start = Stopwatch.GetTimestamp();
        await work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static void Print(string name, List<double> times)
    {
        times.Sort();
        Console.WriteLine($"{name,-52}{times[times.Count / 2],9:0.00}{times[0],9:0.00}{times[(int)(times.Count * 0.99)],9:0.00}{times[^1],9:0.00}");
    }
}
