/*
 * Runs a set of table files through checks in stages and gathers each fault as text in one list.
 * Run first loads the shared tables, the client tables and the built-in strings, and returns early
 * if a load fails. It then asks the tables to verify themselves, looks for repeated keys, and goes
 * on to helpers, shop goods and constants. TryOut comes last and builds the battle objects from
 * the rows, counting an exception as a finding. An early finding does not stop the later checks.
 */
using QvMetaTable.Base;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Repositories;
using QvMetaTable.Repositories.Client;
using QvMetaTable.Tables;
using QvMetaTable.Utils;

namespace QvMetaTable;

/// <summary>Checks a whole set of table files, for whoever edits or delivers them.</summary>
public static class MetaTableCheck
{
    /// <summary>
    /// Lists everything that is wrong with the tables; nothing when they are fit to be played.
    /// <paramref name="builtInFiles"/> has the table that the game needs before the others arrive.
    /// </summary>
    public static async Task<List<string>> Run(IMetaFileProvider files, IMetaFileProvider builtInFiles)
    {
        // The repositories are loaded one by one through LoadAll instead of by the set's own
        // LoadAsync, which would stop at the first table that fails and hide the faults of the
        // rest.
        var service = new MetaTableService(files);
        var clientService = new ClientMetaTableService(files);
        var systemStrings = new SystemStringRepository();
        List<string> findings =
        [
            .. await LoadAll(service.Repositories, files),
            .. await LoadAll(clientService.Repositories, files),
            .. await LoadAll([systemStrings], builtInFiles),
        ];

        // Rows name rows of other tables, so that one missing table would bring up faults where there are none.
        if (findings.Count > 0)
            return findings;

        // Spread into a list because it is walked twice, for Verify and for RepeatedKeys. The
        // prologue's stages are left out of the first walk only.
        IEnumerable<IRepository> repositories = [.. service.Repositories, .. clientService.Repositories, systemStrings];
        // The prologue's stages only borrow the campaign's columns: they have no rewards and no expeditions. Their waves are tried below.
        foreach (IVerify table in repositories.Where(table => table is not TutorialStageRepository).OfType<IVerify>())
        {
            (bool success, string report) = table.Verify(service);
            // The report counts only together with a false success, so a table that passes may
            // return whatever text it likes.
            if (!success)
                findings.Add(report);
        }

        // An empty text stands for no repeated keys and has to be dropped, or each sound table
        // would add a blank finding.
        findings.AddRange(repositories.OfType<IKeyedTable>().Select(table => table.RepeatedKeys).Where(report => report != ""));
        (bool areHelpersWhole, string helpers) = new HelperCustomRepository(service.HelperRepository).Verify(clientService);
        // Helpers are verified outside the loop above because their check takes the client tables,
        // while the loop hands over the shared ones.
        if (!areHelpersWhole)
            findings.Add(helpers);
        findings.AddRange(CheckGoods(service));
        findings.AddRange(MissingConstants(service.ConstantRepository));
        findings.AddRange(TryOut(service, clientService));
        return findings;
    }

    /// <summary>What the rows of shops do not check themselves: goods that do not exist, and packages that would be given away.</summary>
    private static IEnumerable<string> CheckGoods(MetaTableService service)
    {
        // Each row of the first two shops is copied into a throwaway reward or product, so that
        // the Verify of that type does the test. For packages, a Cash or Currency price of 0
        // fails, while a row with another PriceType passes with 0.
        var (parade, events, packages) = (service.AdventShopProductRepository, service.EventTradeShopRepository, service.PackageShopRepository);
        (bool Success, string Report)[] checks =
        [
            VerifyUtils.VerifyRows(parade.TableFileName, parade, row => new RewardData { RewardType1 = row.GoodsType, RewardId1 = row.GoodsId, RewardCount1 = row.GoodsAmount }.Verify(service)),
            VerifyUtils.VerifyRows(events.TableFileName, events, row => new PackageProductData
            {
                ProductType = row.ProductType, ProductId = row.ProductId, ProductAmount = row.ProductAmount, ProductAmountType = ProductAmountType.Normal,
            }.Verify(service)),
            VerifyUtils.VerifyRows(packages.TableFileName, packages, static row => (row.PriceType is not (PriceType.Cash or PriceType.Currency) || row.PriceAmount > 0, "PriceAmount is missing.\n")),
        ];
        return checks.Where(static check => !check.Success).Select(static check => check.Report);
    }

    private static IEnumerable<string> MissingConstants(ConstantRepository constants)
    {
        // Starts from the fixed keys; the cost keys cannot be among them as a fixed set, since
        // their number depends on another constant.
        IEnumerable<string> keys = ConstantKeys.All;
        // GetInt is reached only when the constant has a row. A value of 3 adds the cost keys for
        // 1, 2 and 3; a value of 0 adds none.
        if (constants.Get(ConstantKeys.FastAutoReward_MaxCount) != null)
            keys = keys.Concat(Enumerable.Range(1, constants.GetInt(ConstantKeys.FastAutoReward_MaxCount)).Select(ConstantKeys.FastAutoReward_Cost_Count));
        return keys.Where(key => constants.Get(key) == null).Select(key => $"constant_data: {key} is missing.");
    }

    /// <summary>Puts together what a battle needs of every hero, monster and stage, because a row that is missing there would end the battle.</summary>
    private static List<string> TryOut(MetaTableService service, ClientMetaTableService clientService)
    {
        var findings = new List<string>();
        var skills = new SkillLookups(service, new TextCustomRepository<StringData>(service.StringRepository));
        var heroes = new UnitCustomRepository(service, skills, clientService.UnitSpineViewRepository);
        var monsters = new MonsterCustomRepository(service.MonsterRepository, skills);
        // The fixed seed gives the same sequence of random numbers on each run, so that a finding
        // that hangs on a draw comes up again with the same files.
        var waves = new WaveMaker(service.UnitFormationRepository, new Random(0));
        // Functions is read, not just the object built, so that an exception from its getter is
        // caught as well. The value itself is thrown away.
        TryEach(service.ActiveSkillRepository, row => _ = new ActiveSkillCustomData(row, skills).Functions);
        TryEach(service.PassiveSkillRepository, row => _ = new PassiveSkillCustomData(row, skills).Functions);
        TryEach(service.StatusEffectRepository, row => _ = new StatusEffectCustomData(row, skills).Functions);
        TryEach(service.UnitRepository, row => heroes.Get(row.Id));
        TryEach(service.MonsterRepository, row => monsters.Get(row.Id));
        TryEach(service.CampaignRepository, row => TryWaves(row, new CampaignCustomData(row, waves).GetWaveData));
        TryEach(clientService.TutorialStageRepository, row => TryWaves(row, new CampaignCustomData(row, waves).GetWaveData));
        TryEach(service.SkyIslandStageRepository, row => TryWaves(row, wave => new SkyIslandStageCustomData(row, waves).GetWaveData(wave, true)));
        TryEach(service.AdventRepository, row => TryAdvent(new AdventCustomData(row, waves)));
        return findings;

        // Catches per row, so that one bad row does not keep the next from being tried. A row
        // yields at most one finding, as its first exception ends its trial: if wave 2 of 5
        // throws, waves 3 to 5 are not tried.
        void TryEach<T, K>(QvDictRepository<T, K> repository, Action<T> use) where T : class, new() where K : notnull
        {
            foreach ((K key, T row) in repository)
            {
                try
                {
                    use(row);
                }
                catch (Exception e)
                {
                    findings.Add($"{repository.TableFileName}\nID : {key}\n{e.Message}\n");
                }
            }
        }

        static void TryWaves(WaveStageData stage, Func<int, WaveData> getWave)
        {
            // Waves count from 1 up to and including TotalWave; with 0 nothing is asked for.
            for (int wave = 1; wave <= stage.TotalWave; wave++)
                getWave(wave);
        }

        static void TryAdvent(AdventCustomData battle)
        {
            // Read for its exception only; if it throws, the waves of this battle are skipped.
            _ = battle.GetMainBossId;
            for (int wave = 1; wave <= battle.Data.TotalWave; wave++)
                battle.GetWaveData(wave, 1);
        }
    }

    private static async Task<List<string>> LoadAll(IEnumerable<IRepository> repositories, IMetaFileProvider files)
    {
        var failures = new List<string>();
        foreach (IRepository repository in repositories)
        {
            try
            {
                await repository.LoadAsync(files, 0, CancellationToken.None);
            }
            catch (Exception e)
            {
                // The message stands in for the exception, so that an empty list means that each
                // table loaded.
                failures.Add(e.Message);
            }
        }

        return failures;
    }
}
