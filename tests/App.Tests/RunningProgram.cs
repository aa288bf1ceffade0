using System.Diagnostics;
using Game.Shell;
using QvApiModels.Auth;
using QvSdk;
using Client = QvSdk.QvClient;

namespace App.Tests;

/// <summary>The program itself as a process, serving from a data folder of its own.</summary>
/// <param name="programFile">From the checkout's root. Without it the one that was built with these tests.</param>
internal sealed class RunningProgram(string? programFile = null) : IDisposable
{
    /// <summary>In Debug or Release, as the tests.</summary>
    public static string Built => Directory.Exists(ContentPackage.Folder)
        ? Path.Combine(AppContext.BaseDirectory.Replace("tests/App.Tests", "src/App", StringComparison.Ordinal), "App.dll")
        : throw new DirectoryNotFoundException(ContentPackage.Missing);

    private readonly string _programFile = programFile == null ? Built : Path.Combine(ContentPackage.Folder, "..", "..", programFile);
    private readonly List<string> _errors = [];
    private Process? _process;

    public string DataFolder { get; } = Directory.CreateTempSubdirectory("play-test").FullName;

    public string Address { get; private set; } = "";

    public string Errors
    {
        get
        {
            lock (_errors) return string.Join('\n', _errors);
        }
    }

    /// <summary>Completes when the server is ready. It takes a free port each time.</summary>
    public async Task Start()
    {
        var start = new ProcessStartInfo("dotnet", [_programFile, "--server", "--data", DataFolder]) { RedirectStandardOutput = true, RedirectStandardError = true };
        _process = Process.Start(start)!;
        _process.ErrorDataReceived += (_, line) =>
        {
            lock (_errors)
                if (line.Data != null) _errors.Add(line.Data);
        };
        _process.BeginErrorReadLine();
        Address = await _process.StandardOutput.ReadLineAsync().WaitAsync(TimeSpan.FromMinutes(2)) ?? throw new InvalidOperationException($"The server did not start. {Errors}");
    }

    /// <summary>Ends it without a chance to tidy up.</summary>
    public void Kill()
    {
        _process?.Kill();
        _process?.WaitForExit();
        _process?.Dispose();
        _process = null;
    }

    public Client NewClient() => new(Address, Address.Replace("http", "ws", StringComparison.Ordinal), Address, null, LogLevel.FATAL) { Impl = { Timeout = Patience.Long } };

    public async Task<Client> SignIn(string token)
    {
        Client client = NewClient();
        await client.Auth.LoginAsync(token, StoreType.Android, "1.0.0", 0, "{}");
        return client;
    }

    public void Dispose()
    {
        Kill();
        Directory.Delete(DataFolder, recursive: true);
    }
}
