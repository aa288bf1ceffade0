using System.Diagnostics;
using System.Globalization;
using System.Reflection;
using CsvHelper;
using CsvHelper.Configuration;
using QvMetaTable;
using QvMetaTable.Repositories;

namespace Bench;

/// <summary>How long all tables take to load, beside the package CsvHelper on the same files and row classes.</summary>
internal static class TableBench
{
    private const int LoadsPerRound = 5;
    private const int LookUpsPerRound = 10_000_000;

    private static readonly CsvConfiguration Configuration = new(CultureInfo.InvariantCulture) { IncludePrivateMembers = true };
    private static readonly Dictionary<Type, ClassMap> Maps = [];

    public static void Run()
    {
        var files = new GeneratedTables([.. new MetaTableService(null!).Repositories, .. new ClientMetaTableService(null!).Repositories]);
        long start = Stopwatch.GetTimestamp();
        CampaignRepository campaign = Load(files).CampaignRepository;
        Console.WriteLine($"{files.Size / 1024:n0} KB of tables, first load {Stopwatch.GetElapsedTime(start).TotalMilliseconds:n0} ms");

        Rounds.PrintHeader();
        Rounds.Measure("all tables", "load", () => Repeat(() => Load(files)));
        Rounds.Measure("CsvHelper, no lists", "load", () => Repeat(() => LoadWithCsvHelper(files)));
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

    private static void LoadWithCsvHelper(GeneratedTables files)
    {
        foreach ((Type rowClass, byte[] data) in files.Tables)
        {
            using var reader = new CsvReader(new StreamReader(new MemoryStream(data)), Configuration);
            reader.Context.RegisterClassMap(Maps.TryGetValue(rowClass, out ClassMap? map) ? map : Maps[rowClass] = MakeMap(rowClass));
            _ = reader.GetRecords(rowClass).ToList();
        }
    }

    private static ClassMap MakeMap(Type rowClass)
    {
        var map = (ClassMap)Activator.CreateInstance(typeof(DefaultClassMap<>).MakeGenericType(rowClass))!;
        foreach (PropertyInfo property in rowClass.GetProperties().Where(property => property.SetMethod != null && !property.PropertyType.IsArray))
        {
            MemberMap column = map.Map(rowClass, property);
            if (property.PropertyType.IsValueType && Activator.CreateInstance(property.PropertyType) is { } empty)
                column.Default(empty);
        }

        return map;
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
