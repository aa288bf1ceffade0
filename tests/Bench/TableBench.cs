using System.Diagnostics;
using System.Reflection;
using CsvHelper;
using QvMetaTable;
using QvMetaTable.CsvSerializer;
using QvMetaTable.Repositories;

namespace Bench;

/// <summary>How long all tables take to load, beside the package CsvHelper on the same files and row classes.</summary>
internal static class TableBench
{
    private const int LoadsPerRound = 5;
    private const int LookUpsPerRound = 10_000_000;

    private static readonly CsvReaderOptions Options = new() { Separator = ',' };

    public static void Run()
    {
        var files = new GeneratedTables([.. new MetaTableService(null!).Repositories, .. new ClientMetaTableService(null!).Repositories]);
        long start = Stopwatch.GetTimestamp();
        CampaignRepository campaign = Load(files).CampaignRepository;
        Console.WriteLine($"{files.Size / 1024:n0} KB of tables, first load {Stopwatch.GetElapsedTime(start).TotalMilliseconds:n0} ms");

        Rounds.PrintHeader();
        Rounds.Measure("all tables", "load", () => Repeat(() => Load(files)));
        Rounds.Measure("their rows alone", "load", () => Repeat(() => Read(files, nameof(ReadRows))));
        Rounds.Measure("CsvHelper, same rows", "load", () => Repeat(() => Read(files, nameof(ReadWithCsvHelper))));
        Rounds.Measure("rows by key", "row", () => LookUp(campaign));
    }

    private static int Repeat(Action load)
    {
        for (int i = 0; i < LoadsPerRound; i++)
            load();
        return LoadsPerRound;
    }

    private static MetaTableService Load(GeneratedTables files)
    {
        var service = new MetaTableService(files);
        // The files are in memory, so that the loads end before they return.
        service.LoadAsync(1).GetAwaiter().GetResult();
        new ClientMetaTableService(files).LoadAsync(1).GetAwaiter().GetResult();
        return service;
    }

    private static void Read(GeneratedTables files, string method)
    {
        MethodInfo read = typeof(TableBench).GetMethod(method, BindingFlags.NonPublic | BindingFlags.Static)!;
        foreach ((Type rowClass, byte[] file) in files.Tables) read.MakeGenericMethod(rowClass).Invoke(null, [file]);
    }

    private static List<T> ReadRows<T>(byte[] file) where T : class, new() => GenericCsvDeserializer<T>.Deserialize(file, "");

    /// <summary>The package cuts the file, and our setters fill the rows. Its own mapping would need a class for each of ours. Unlike our reader it takes any bytes for text.</summary>
    private static List<T> ReadWithCsvHelper<T>(byte[] file) where T : class, new()
    {
        using var reader = CsvReader.Create(file, Options);
        reader.ReadHeader();
        CsvColumns<T> columns = CsvColumns<T>.Instance;
        CellSetter<T>?[] setters = columns.Bind([.. reader.Headers]);
        var rows = new List<T>();
        while (reader.Read())
        {
            T row = columns.NewRow();
            for (int i = 0; i < setters.Length; i++)
            {
                ReadOnlySpan<byte> cell = reader.GetSpan(i);
                if (!cell.IsEmpty) setters[i]?.Invoke(row, cell);
            }

            rows.Add(row);
        }

        return rows;
    }

    private static int LookUp(CampaignRepository repository)
    {
        int found = 0;
        for (int i = 0; i < LookUpsPerRound; i++)
        {
            if (repository.Get(1000 + (i % 500)) != null)
                found++;
        }

        return found;
    }
}
